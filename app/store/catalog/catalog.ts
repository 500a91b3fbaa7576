import { createSlice, original, type PayloadAction } from "@reduxjs/toolkit";
import type { FacetValue, SearchAnswer } from "@/services/catalog/types";
import {
  type Call,
  type CatalogState,
  initialState,
  noMegaMenu,
  noProduct,
  noSearchResults,
  noSuggestions,
} from "@/store/catalog/catalogState";
import { facetGroups, isSameFacet } from "@/store/catalog/facetGroups";
import { adaptSearchResults, rowKey } from "@/store/catalog/productRows";
import { setterFor } from "@/store/setterFor";

type Field = keyof CatalogState;

const setter = setterFor<CatalogState>();

function answers<Name extends Field>(call: Call, field: Name) {
  return (state: CatalogState, action: PayloadAction<CatalogState[Name]>) => {
    state[field] = action.payload;
    markLoaded(state, call);
  };
}

function fails(call: Call) {
  return (state: CatalogState, { payload }: PayloadAction<boolean>) => {
    state[`error${call}`] = payload;
    state[`loading${call}`] = false;
  };
}

function markLoaded(state: CatalogState, call: Call) {
  state[`loaded${call}`] = true;
  state[`error${call}`] = false;
  state[`loading${call}`] = false;
}

export const catalogSlice = createSlice({
  name: "catalog",
  initialState,
  reducers: {
    setSearchResults(state, { payload }: PayloadAction<SearchAnswer>) {
      state.searchResults = adaptSearchResults(payload.products);
      state.totalResults = payload.pagination.totalResults ?? null;
      state.dynamicFacets = facetGroups(payload.facetResults);
      markLoaded(state, "SearchResults");
    },
    appendSearchResults(state, { payload }: PayloadAction<SearchAnswer>) {
      // Reads the rows with `original`: the draft would make a proxy for each of hundreds of rows.
      const before = original(state)?.searchResults ?? [];
      const held = new Set(before.map(rowKey));
      const rows = adaptSearchResults(payload.products);
      state.searchResults = [...before, ...rows.filter((row) => !held.has(rowKey(row)))];
      state.totalResults = payload.pagination.totalResults ?? null;
      markLoaded(state, "SearchResults");
    },
    setErrorSearchResults(state, { payload }: PayloadAction<boolean>) {
      state.errorSearchResults = payload;
      state.loadingSearchResults = false;
      if (!payload || state.searchResults?.length) return;
      state.searchResults = null;
      state.loadedSearchResults = true;
    },
    setLoadingSearchResults(state, { payload }: PayloadAction<boolean>) {
      state.loadingSearchResults = payload;
      if (payload) state.errorSearchResults = false;
    },
    setSearchSignature: setter("searchSignature"),
    clearSearchResults: (state) => ({ ...state, ...noSearchResults }),
    /** Clears the results, but not their error. An answer that is still on its way is dropped. */
    clearSearchResultsOnly: (state) => ({
      ...state,
      ...noSearchResults,
      errorSearchResults: state.errorSearchResults,
    }),
    updateFavStatus(state, { payload }: PayloadAction<{ productId: string; isFavorite: boolean }>) {
      for (const row of state.searchResults ?? []) {
        if (row.id === payload.productId) row.favoriteStatus.isFavorite = payload.isFavorite;
      }
      if (state.productData?.productId === payload.productId) {
        state.productData.favoriteStatus.isFavorite = payload.isFavorite;
      }
    },

    setAppliedFacets: setter("appliedFacets"),
    toggleFacet(state, { payload }: PayloadAction<FacetValue>) {
      const place = state.appliedFacets.findIndex((facet) => isSameFacet(facet, payload));
      if (place < 0) state.appliedFacets.push(payload);
      else state.appliedFacets.splice(place, 1);
    },
    clearAppliedFacets(state) {
      state.appliedFacets = [];
    },
    setAppliedPriceRange: setter("appliedPriceRange"),
    setAppliedOrderBy: setter("appliedOrderBy"),
    setOriginalPriceRange: setter("originalPriceRange"),

    setProductData: answers("ProductData", "productData"),
    setErrorProductData: fails("ProductData"),
    setLoadingProductData: setter("loadingProductData"),
    setProductSignature: setter("productSignature"),
    clearProductData: (state) => ({ ...state, ...noProduct }),

    setSearchResultsIntelligent: answers("SearchResultsIntelligent", "searchResultsIntelligent"),
    setErrorSearchResultsIntelligent: fails("SearchResultsIntelligent"),
    setLoadingSearchResultsIntelligent: setter("loadingSearchResultsIntelligent"),
    setSuggestionsSignature: setter("suggestionsSignature"),
    clearSearchResultsIntelligent: (state) => ({ ...state, ...noSuggestions }),

    setTopSearches: answers("TopSearches", "topSearchesData"),
    setErrorTopSearches: fails("TopSearches"),
    setLoadingTopSearches: setter("loadingTopSearches"),

    setMegaMenu: answers("MegaMenu", "megaMenu"),
    setErrorMegaMenu: fails("MegaMenu"),
    setLoadingMegaMenu: setter("loadingMegaMenu"),
    clearMegaMenu: (state) => ({ ...state, ...noMegaMenu }),
  },
});

export const {
  setSearchResults,
  appendSearchResults,
  setErrorSearchResults,
  setLoadingSearchResults,
  setSearchSignature,
  clearSearchResults,
  clearSearchResultsOnly,
  updateFavStatus,
  setAppliedFacets,
  toggleFacet,
  clearAppliedFacets,
  setAppliedPriceRange,
  setAppliedOrderBy,
  setOriginalPriceRange,
  setProductData,
  setErrorProductData,
  setLoadingProductData,
  setProductSignature,
  clearProductData,
  setSearchResultsIntelligent,
  setErrorSearchResultsIntelligent,
  setLoadingSearchResultsIntelligent,
  setSuggestionsSignature,
  clearSearchResultsIntelligent,
  setTopSearches,
  setErrorTopSearches,
  setLoadingTopSearches,
  setMegaMenu,
  setErrorMegaMenu,
  setLoadingMegaMenu,
  clearMegaMenu,
} = catalogSlice.actions;
