import { expect, test } from "vitest";
import { getFormattedPrice } from "@/screens/branches/calculator/getFormattedPrice";

test.each([
  [1234.5, "$1.234", "50"],
  [0, "$0", "00"],
  [-12.25, "$12", "25"],
  [19.99, "$19", "99"],
  [0.999, "$0", "99"],
  [9_999_999.99, "$9.999.999", "99"],
  [8123.3 - 4100.1, "$4.023", "20"],
  [Number.NaN, "$0", "00"],
])("%d is written %s and %s", (value, formattedAmount, formattedCents) => {
  expect(getFormattedPrice(value)).toEqual({ formattedAmount, formattedCents });
});
