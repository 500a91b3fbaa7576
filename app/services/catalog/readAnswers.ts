import { readProducts } from "@/services/catalog/readProduct";
import type {
  FacetResult,
  MegaMenu,
  MegaMenuEntry,
  SearchAnswer,
  SuggestionAnswer,
  TopSearches,
} from "@/services/catalog/types";
import { numberOf, recordOf, recordsOf, textOf, textsOf } from "@/services/http/read";

type Raw = Record<string, unknown>;

export function readSearchAnswer(raw: Raw): SearchAnswer {
  return {
    products: readProducts(raw.products),
    pagination: { totalResults: numberOf(recordOf(raw.pagination).totalResults) },
    facetResults: recordsOf(raw.facetResults).map(readFacetResult),
  };
}

function readFacetResult(raw: Raw): FacetResult {
  return {
    name: textOf(raw.name),
    type: textOf(raw.type),
    hidden: Boolean(raw.hidden),
    facets: recordsOf(raw.facets).map(({ key, value, name }) => ({
      key: textOf(key),
      value: textOf(value),
      name: textOf(name),
    })),
  };
}

export function readSuggestions(raw: Raw): SuggestionAnswer {
  return { products: readProducts(raw.products), totalResults: numberOf(raw.totalResults) ?? 0 };
}

export function readTopSearches(raw: Raw): TopSearches {
  return { topSearches: textsOf(raw.topSearches) };
}

export function readMegaMenu(raw: Raw): MegaMenu {
  return { menus: recordsOf(raw.menus).map(readMenuEntry) };
}

function readMenuEntry(raw: Raw): MegaMenuEntry {
  const picture = recordOf(raw.appImageData);
  return {
    id: textOf(raw.id),
    name: textOf(raw.name),
    icon: textOf(raw.icon),
    display: Boolean(raw.display),
    mobile: Boolean(raw.mobile),
    categoryPath: textOf(raw.categoryPath),
    clusterId: textOf(raw.clusterId),
    appImageData: { url: textOf(picture.url), active: Boolean(picture.active) },
    menus: recordsOf(raw.menus).map(readMenuEntry),
  };
}
