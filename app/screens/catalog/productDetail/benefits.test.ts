import { expect, test } from "vitest";
import { loneBenefit, promoProgress } from "@/screens/catalog/productDetail/benefits";

const benefit = (type: string) => ({ type, name: "3x2", applyByQuantity: true, minQuantity: 3 });

test.each([
  [["MY_NORVALE_CREDIT_CARD", "DISCOUNT", "PROMO"], "PROMO"],
  [["PROMO", "COMBINABLE"], undefined],
  [["MY_NORVALE_PREPAID_CARD", "DISCOUNT"], undefined],
])("of %s, %s is chosen unasked", (types, chosen) => {
  expect(loneBenefit(types.map(benefit))?.type).toBe(chosen);
});

test.each([
  [0, 1, "short"],
  [3, 2, "short"],
  [2, 3, "reached"],
  [0, 3, null],
  [3, 4, null],
  [1, 0, null],
])("from %i to %i of three needed units: %s", (before, quantity, progress) => {
  expect(promoProgress(benefit("PROMO"), before, quantity)).toBe(progress);
});
