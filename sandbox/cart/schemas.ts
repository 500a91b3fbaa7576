import { filled, only, text } from "../http";

const textOrNull = { type: ["string", "null"] };
const from = (minimum: number) => ({ type: "integer", minimum });
const listOf = (fields: Record<string, object>) => ({
  type: "array",
  minItems: 1,
  items: only(fields),
});

export const bodies = {
  newItems: only({
    salesChannel: { enum: ["SCHEDULED", "IMMEDIATE"] },
    items: listOf({ id: filled, quantity: from(1), seller: filled }),
  }),
  itemChanges: only({ items: listOf({ index: from(0), quantity: from(0), seller: filled }) }),
  itemPreference: only({ ean: filled, preferences: text }),
  reorder: only({ groupId: { const: "cart-food" } }),
  newCoupon: only({ coupons: filled }),
  oldCoupon: only({ coupon: filled }),
  replacement: only({
    replacementPreference: { enum: ["CONTACT_ME", "DO_NOT_REPLACE", "NORVALE_CRITERION"] },
  }),
  invoiceAddress: only({
    street: filled,
    number: filled,
    complement: textOrNull,
    neighborhood: textOrNull,
    city: filled,
    state: filled,
    postalCode: filled,
    country: filled,
    reference: { type: "null" },
    geoCoordinates: only({ latitude: text, longitude: text }),
  }),
  profile: only(
    {},
    {
      email: filled,
      firstName: filled,
      lastName: filled,
      document: filled,
      documentType: filled,
      phone: text,
      isCorporate: { type: "boolean" },
    },
  ),
  receiver: only({ document: filled, firstName: filled, lastName: filled, phone: text }),
  window: only({ startDate: filled, endDate: filled, price: { type: "number" } }),
  containers: only({
    containers: listOf({
      cartItemID: filled,
      itemQuantity: from(1),
      returnsContainers: { type: "boolean" },
    }),
  }),
  empty: only({}),
};
