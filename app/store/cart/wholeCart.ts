import type { OrderForm } from "@/services/cart/types";

/** Puts a sub-cart's new state into the whole cart; `former` is that sub-cart's old state. */
export function withPart(
  whole: OrderForm,
  former: OrderForm | null | undefined,
  part: OrderForm,
): OrderForm {
  const ofPart = new Set([...(former?.items ?? []), ...part.items].map(({ id }) => id));
  const others = whole.items.filter(({ id }) => !ofPart.has(id));
  const change = former ? part.totals.total - former.totals.total : 0;
  // All sub-carts are delivered to the same place. An empty sub-cart may lack the place.
  const newest = part.shippingAddresses?.length ? part : whole;
  return {
    ...whole,
    hasSplitCarts: newest.hasSplitCarts,
    salesChannel: newest.salesChannel,
    regionCustomData: newest.regionCustomData,
    shippingAddresses: newest.shippingAddresses,
    items: [...others, ...part.items],
    totals: { ...whole.totals, total: whole.totals.total + change },
  };
}

/** Returns the call's own answer, unless the shop has sent the same cart again since. */
export function newestOf(answer: OrderForm, known: OrderForm | null): OrderForm {
  return known?.id === answer.id ? known : answer;
}
