import type { SortCode } from "@/services/catalog/types";
import type { TextKey } from "@/texts/translate";

export const SORT_OPTIONS: { code: SortCode; text: TextKey }[] = [
  { code: "SCORE_DESC", text: "plp-filter.sortOptions.relevance" },
  { code: "TOP_SALE_DESC", text: "plp-filter.sortOptions.topSales" },
  { code: "REVIEW_RATE_DESC", text: "plp-filter.sortOptions.bestRated" },
  { code: "RELEASE_DATE_DESC", text: "plp-filter.sortOptions.newest" },
  { code: "PRICE_ASC", text: "plp-filter.sortOptions.priceLow" },
  { code: "PRICE_DESC", text: "plp-filter.sortOptions.priceHigh" },
  { code: "BEST_DISCOUNT_DESC", text: "plp-filter.sortOptions.bestDiscount" },
  { code: "NAME_ASC", text: "plp-filter.sortOptions.nameAsc" },
  { code: "NAME_DESC", text: "plp-filter.sortOptions.nameDesc" },
];
