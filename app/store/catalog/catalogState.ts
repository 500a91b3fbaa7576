import type {
  FacetValue,
  MegaMenu,
  PriceRange,
  Product,
  SortCode,
  SuggestionAnswer,
  TopSearches,
} from "@/services/catalog/types";
import type { FacetGroup } from "@/store/catalog/facetGroups";
import type { ProductRow } from "@/store/catalog/productRows";

export type Call =
  "SearchResults" | "SearchResultsIntelligent" | "TopSearches" | "MegaMenu" | "ProductData";

/** The price bounds of results without a price filter. `signature` identifies these results. */
export type OriginalPriceRange = { min: number; max: number; signature: string };

export type CatalogState = Record<`${"loaded" | "error" | "loading"}${Call}`, boolean> & {
  searchResults: ProductRow[] | null;
  totalResults: number | null;
  dynamicFacets: FacetGroup[];
  appliedFacets: FacetValue[];
  appliedPriceRange: PriceRange | null;
  appliedOrderBy: SortCode | null;
  originalPriceRange: OriginalPriceRange | null;
  /** The suggestions under the search field. */
  searchResultsIntelligent: SuggestionAnswer | null;
  topSearchesData: TopSearches | null;
  megaMenu: MegaMenu | null;
  productData: Product | null;
  /** The ids of the newest requests. Answers to older requests are dropped. */
  searchSignature: string;
  suggestionsSignature: string;
  productSignature: string;
};

export const noSearchResults = {
  searchResults: null,
  searchSignature: "",
  loadedSearchResults: false,
  errorSearchResults: false,
  loadingSearchResults: false,
};

export const noSuggestions = {
  searchResultsIntelligent: null,
  suggestionsSignature: "",
  loadedSearchResultsIntelligent: false,
  errorSearchResultsIntelligent: false,
  loadingSearchResultsIntelligent: false,
};

export const noProduct = {
  productData: null,
  productSignature: "",
  loadedProductData: false,
  errorProductData: false,
  loadingProductData: false,
};

export const noMegaMenu = {
  megaMenu: null,
  loadedMegaMenu: false,
  errorMegaMenu: false,
  loadingMegaMenu: false,
};

export const initialState: CatalogState = {
  ...noSearchResults,
  ...noSuggestions,
  ...noProduct,
  ...noMegaMenu,
  totalResults: null,
  dynamicFacets: [],
  appliedFacets: [],
  appliedPriceRange: null,
  appliedOrderBy: null,
  originalPriceRange: null,
  topSearchesData: null,
  loadedTopSearches: false,
  errorTopSearches: false,
  loadingTopSearches: false,
};
