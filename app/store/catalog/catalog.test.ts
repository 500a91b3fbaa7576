import { expect, test } from "vitest";
import { readSearchAnswer } from "@/services/catalog/readAnswers";
import * as catalog from "@/store/catalog/catalog";
import { initialState } from "@/store/catalog/catalogState";
import { rowKey } from "@/store/catalog/productRows";
import { searchHistorySlice, setSearchHistory } from "@/store/catalog/searchHistory";

const { reducer } = catalog.catalogSlice;
const after = (...actions: Parameters<typeof reducer>[1][]) =>
  actions.reduce(reducer, initialState);

const sku = (itemId: string, availableQuantity?: number) => ({
  itemId,
  sellers: [{ commertialOffer: { availableQuantity } }],
});
const page = (...products: unknown[]) =>
  readSearchAnswer({ products, pagination: { totalResults: products.length } });

const SHIRT = { productId: "1", items: [sku("a", 3), sku("b", 0), sku("c"), { itemId: "d" }] };
const MILK = { productId: "2", items: [sku("e", 1)] };

test("each SKU that may be in stock gets one row, whatever else the answers hold", () => {
  const first = catalog.setSearchResults(page(null, SHIRT, "?", { productId: "3", items: 7 }));
  const state = after(first, catalog.appendSearchResults(page(SHIRT, MILK)));
  expect(state.searchResults?.map(rowKey)).toEqual(["1-a", "1-c", "1-d", "2-e"]);
  expect(state.totalResults).toBe(2);
});

test("a favourite changes all rows of its product and leaves the others as they are", () => {
  const before = after(catalog.setSearchResults(page(SHIRT, MILK)));
  const { searchResults } = reducer(
    before,
    catalog.updateFavStatus({ productId: "1", isFavorite: true }),
  );
  const hearts = searchResults?.map((row) => row.favoriteStatus.isFavorite);
  expect(hearts).toEqual([true, true, true, false]);
  expect(searchResults?.[3]).toBe(before.searchResults?.[3]);
});

test("a failure keeps the rows that are shown, and without any it ends the first load", () => {
  const failure = catalog.setErrorSearchResults(true);
  expect(after(catalog.setSearchResults(page(MILK)), failure).searchResults).toHaveLength(1);
  expect(after(catalog.setSearchResults(page()), failure).searchResults).toBeNull();
  expect(after(failure).loadedSearchResults).toBe(true);
});

test("facets for the back office stay hidden, and the others get tidy names", () => {
  const facet = (name: string, value: string, more = {}) => ({
    name,
    type: "TEXT",
    facets: [{ key: "k", value: "V", name: value }],
    ...more,
  });
  const facetResults = [
    facet("Brand", " ARROZ LARGO "),
    facet(" Tamaño: ", "1 l"),
    facet("Hidden", "a", { hidden: true }),
    facet("Price", "a", { type: "PRICERANGE" }),
    facet("Empty", "a", { facets: [] }),
    facet("Switch", "Yes"),
    facet("", "a"),
  ];
  expect(after(catalog.setSearchResults(readSearchAnswer({ facetResults }))).dynamicFacets).toEqual(
    [
      { name: "Marca:", facets: [{ key: "k", value: "V", name: "Arroz largo" }] },
      { name: "Tamaño:", facets: [{ key: "k", value: "V", name: "1 l" }] },
    ],
  );
});

test("a facet is switched off by its key and value, under any name", () => {
  const toggle = (value: string, name: string) =>
    catalog.toggleFacet({ key: "brand", value, name });
  const { appliedFacets } = after(toggle("a", "A"), toggle("b", "B"), toggle("a", "Otra"));
  expect(appliedFacets.map(({ name }) => name)).toEqual(["B"]);
});

test("the history keeps the last three different terms", () => {
  const typed = (...terms: string[]) =>
    terms
      .map((value) => setSearchHistory({ value }))
      .reduce(searchHistorySlice.reducer, searchHistorySlice.getInitialState());
  expect(typed("a", "b", "c", "d")).toMatchObject({ history: ["b", "c", "d"], shouldUpdate: true });
  expect(typed("a", "b", "a")).toMatchObject({ history: ["a", "b"], shouldUpdate: false });
});
