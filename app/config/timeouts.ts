/** How long an API client waits for its service, in milliseconds. */
export const timeouts = {
  backend: 25_000,
  emails: 10_000,
  serviceToken: 30_000,
  commerce: 30_000,
  places: 20_000,
  speech: 30_000,
  catalog: 300_000,
  // Fifty minutes: a slow cart is waited for, never given up half-written.
  cart: 3_000_000,
  // Its page waits for these, so they are given up like lost ones, and the cart is read instead.
  cartWrite: 60_000,
  position: { readList: 8000, locate: 12_000, valueList: 15_000, onRequest: 30_000 },
  nearestBranch: 15_000,
};
