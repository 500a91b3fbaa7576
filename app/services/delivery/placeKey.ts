import type { OrderForm } from "@/services/cart/types";

export type Place = Pick<OrderForm, "salesChannel" | "regionCustomData" | "shippingAddresses">;

export function placeKey({ salesChannel, regionCustomData, shippingAddresses }: Place): string {
  const { street, number, complement, city } = shippingAddresses?.[0] ?? {};
  const channel = regionCustomData?.selectedDeliveryChannel;
  return JSON.stringify([salesChannel, channel, street, number, complement || "", city]);
}
