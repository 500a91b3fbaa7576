import { expect, test } from "vitest";
import { placeName } from "@/components/shop/placeName";
import { parseOrderForm } from "@/services/cart/parse";

test.each([
  ["Vecinal Flores", "120", "Casa", "Vecinal Flores"],
  ["null", "120", "Casa", "Yerbal 120"],
  ["", "", "Casa", "Casa"],
  ["null", "", null, "Elegí una sucursal"],
])(
  "pickup point %j, house number %j, chosen %j: %s",
  (pickupFriendlyName, number, chosen, name) => {
    const cart = parseOrderForm({
      regionCustomData: { pickupFriendlyName },
      shippingAddresses: [{ street: "Yerbal", number }],
    });
    expect(placeName(cart, chosen)).toBe(name);
  },
);
