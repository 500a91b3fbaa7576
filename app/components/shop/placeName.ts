import type { OrderForm } from "@/services/cart/types";
import { translate } from "@/texts/translate";

/**
 * The name of the cart's delivery place or, if the cart has none, of the place that the user chose.
 */
export function placeName(cart: OrderForm | null, branchSelected: string | null): string {
  const pickup = cart?.regionCustomData?.pickupFriendlyName;
  if (pickup && pickup !== "null") return pickup;
  const address = cart?.shippingAddresses?.[0];
  if (address?.street && address.number) return `${address.street} ${address.number}`;
  return branchSelected || translate("favoriteBranch.selectBranch");
}
