import { expect, test } from "vitest";
import { priceBounds } from "@/screens/catalog/filter/priceBounds";

test.each([
  [[12.4, 0, 99.1], { min: 12, max: 100, signature: "0-1-2" }],
  [[5, 5, 5, 5, 5, 900], { min: 5, max: 900, signature: "0-1-2-3-4" }],
  [[0, 0], null],
  [[], null],
])("rows that cost %j", (prices, bounds) => {
  expect(priceBounds(prices.map((price, id) => ({ id: String(id), price })))).toEqual(bounds);
});
