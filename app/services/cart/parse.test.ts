import { expect, test } from "vitest";
import { getProductIndexInApiCart, getProductQuantityFromCart } from "@/services/cart/cartUtils";
import { parseOrderForm } from "@/services/cart/parse";

test("an odd line neither hides the cart nor moves the lines after it", () => {
  const cart = parseOrderForm({
    totals: null,
    items: [
      null,
      { id: 7, quantity: "x", badges: "none" },
      { id: "8", productId: "p", quantity: 2 },
    ],
  });
  expect(cart.totals).toEqual({ items: 0, shipping: 0, discounts: 0, total: 0 });
  expect(getProductIndexInApiCart("p", "8", cart)).toBe(2);
  expect(getProductQuantityFromCart("", "7", cart)).toBe(0);
  expect(getProductQuantityFromCart("p", null, cart)).toBe(2);
  expect(getProductQuantityFromCart("p", "another SKU", cart)).toBe(0);
});
