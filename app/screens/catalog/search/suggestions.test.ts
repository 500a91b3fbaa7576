import { expect, test } from "vitest";
import { suggestionsOf } from "@/screens/catalog/search/suggestions";
import { readProduct } from "@/services/catalog/readProduct";
import type { Offer } from "@/services/catalog/types";

function product(productId: string, offers: Offer[]) {
  const items = offers.map((commertialOffer) => ({ sellers: [{ commertialOffer }] }));
  return readProduct({ productId, items });
}

test("the first three SKUs in stock are suggested, a differing list price struck", () => {
  const suggestions = suggestionsOf([
    product("gone", [
      { price: 5, availableQuantity: 0 },
      { price: 5, availableQuantity: -2 },
    ]),
    product("a", [
      { price: 80, listPrice: 100, promotionPrice: 70 },
      { price: 90, listPrice: 90 },
    ]),
    product("b", [{ price: 10, listPrice: 0 }, { price: 20 }]),
  ]);
  expect(suggestions.map(({ id, price, originalPrice }) => [id, price, originalPrice])).toEqual([
    ["a", 80, 100],
    ["a", 90, undefined],
    ["b", 10, undefined],
  ]);
});
