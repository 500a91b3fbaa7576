import type { OrderForm } from "@/services/cart/types";

export type Place = Pick<OrderForm, "salesChannel" | "regionCustomData" | "shippingAddresses">;

/** The same for two carts that go to the same door, by the same channels. */
export function placeKey({ salesChannel, regionCustomData, shippingAddresses }: Place): string {
  const { street, number, complement, city } = shippingAddresses?.[0] ?? {};
  const channel = regionCustomData?.selectedDeliveryChannel;
  return JSON.stringify([salesChannel, channel, street, number, complement || "", city]);
}
