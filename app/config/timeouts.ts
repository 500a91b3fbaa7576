/** How long an API client waits for its service, in milliseconds. */
export const timeouts = {
  backend: 25_000,
  emails: 10_000,
  serviceToken: 30_000,
  commerce: 30_000,
  places: 20_000,
  speech: 30_000,
  catalog: 300_000,
  // Fifty minutes: reads of the cart, payments and orders.
  cart: 3_000_000,
  // A write locks the cart's page, so after a minute it counts as lost and the cart is read again.
  cartWrite: 60_000,
  position: { readList: 8000, locate: 12_000, valueList: 15_000, onRequest: 30_000 },
  nearestBranch: 15_000,
};
