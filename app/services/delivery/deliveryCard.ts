import type { OrderForm } from "@/services/cart/types";
import { translate } from "@/texts/translate";

const CARDS = [
  { addressType: "residential", id: 1, key: "residential", icon: "homeDelivery" },
  { addressType: "search", id: 2, key: "pedestrianDelivery", icon: "pedestrianDelivery" },
] as const;

export function getDeliveryOptionFromSubCart(subCart: OrderForm | null | undefined) {
  const { addressType, street, number, city } = subCart?.shippingAddresses?.[0] ?? {};
  const card = CARDS.find((one) => one.addressType === addressType);
  if (!card) return undefined;
  return {
    id: card.id,
    title: translate(`checkout.addressType.${card.key}`),
    description: [street, number, city].filter(Boolean).join(" "),
    icon: card.icon,
  };
}
