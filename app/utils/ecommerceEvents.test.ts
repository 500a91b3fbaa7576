import { afterEach, expect, test, vi } from "vitest";
import { analytics } from "@/platform/analytics";
import { logAddShippingInfo, logAddToWishlist, logSearch } from "@/utils/ecommerceEvents";

afterEach(() => vi.restoreAllMocks());

test("optional parameters go only when they are set, the others always", async () => {
  const logEvent = vi.spyOn(analytics, "logEvent");
  const delivery = { delivery_method: "envio", delivery_subtype: "", value: 0 };
  await logAddShippingInfo({ ...delivery, cart_id: "7", shipping_cost: 0, store_id: null });
  const items = [{ item_id: "1", price: 0, seller_id: undefined }];
  await logAddToWishlist({ items, source: "pdp", has_wishlist: false, wishlist_id: "" });

  expect(logEvent.mock.calls).toStrictEqual([
    ["add_shipping_info", { ...delivery, cart_id: "7" }],
    [
      "add_to_wishlist",
      { items: [{ item_id: "1", price: 0 }], source: "pdp", has_wishlist: false },
    ],
  ]);
});

test("a failure of the analytics service reaches nobody", async () => {
  vi.spyOn(analytics, "logEvent").mockRejectedValue(new Error("Gone"));
  await expect(logSearch({ search_term: "yerba" })).resolves.toBeUndefined();
});
