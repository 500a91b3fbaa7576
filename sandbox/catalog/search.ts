import { allProducts } from "./catalog";
import { bestSellers, collections, liesIn } from "./collections";
import { type FacetValue, facetsOf, hasFacets } from "./facets";
import { daysOnSale, ratingOf } from "./history";
import { pesos } from "./payments";
import { findByText } from "./textSearch";
import type { Product } from "./types";

type Order = (one: Product, other: Product) => number;

const rising =
  (of: (product: Product) => number): Order =>
  (one, other) =>
    of(one) - of(other);

const priceOf = ({ skus }: Product) => pesos(skus[0].price);

const alphabet = new Intl.Collator("es-AR");

export const ORDERS = {
  SCORE_DESC: () => 0,
  TOP_SALE_DESC: rising(({ rank }) => rank),
  REVIEW_RATE_DESC: rising((product) => -ratingOf(product).score),
  RELEASE_DATE_DESC: rising(daysOnSale),
  PRICE_ASC: rising(priceOf),
  PRICE_DESC: rising((product) => -priceOf(product)),
  BEST_DISCOUNT_DESC: rising(({ skus: [sku] }) => sku.price / sku.listPrice),
  NAME_ASC: (one, other) => alphabet.compare(one.name, other.name),
  NAME_DESC: (one, other) => alphabet.compare(other.name, one.name),
} satisfies Record<string, Order>;

export interface SearchRequest {
  categoryPath: string[] | null;
  fullText: string | null;
  facets: FacetValue[] | null;
  priceRange: { minPrice: number; maxPrice: number } | null;
  productClusterId: string | null;
  orderBy: keyof typeof ORDERS | null;
  pagination: { page: number; size: number };
}

function candidates({ fullText, categoryPath, productClusterId }: SearchRequest): Product[] {
  const collection = Object.values(collections).find(({ id }) => id === productClusterId);
  return (fullText ? findByText(fullText) : bestSellers(allProducts()))
    .filter((product) => (categoryPath ?? []).every((path) => liesIn(product, path)))
    .filter((product) => productClusterId === null || collection?.holds(product));
}

export function search(request: SearchRequest) {
  const { minPrice = 0, maxPrice = Number.POSITIVE_INFINITY } = request.priceRange ?? {};
  const { page, size } = request.pagination;
  const unfiltered = candidates(request);
  const found = unfiltered
    .filter((product) => hasFacets(product, request.facets ?? []))
    .filter((product) => priceOf(product) >= minPrice && priceOf(product) <= maxPrice)
    .sort(ORDERS[request.orderBy ?? "SCORE_DESC"]);
  return {
    products: found.slice((page - 1) * size, page * size),
    pagination: { totalResults: found.length },
    // Facets of the unfiltered products, so that the shopper can add further values.
    facetResults: facetsOf(unfiltered),
  };
}
