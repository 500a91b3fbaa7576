import { createAction } from "@reduxjs/toolkit";

/** Raised at logout: the store starts every slice anew, but for those of the phone. */
export const sessionEnded = createAction("session/ended");

/** These outlive a logout; one that also holds something of the person answers `sessionEnded`. */
const PHONE_SLICES = [
  "app",
  "appFeatures",
  "auth",
  "banner",
  "ecommerceMiddlewareAuth",
  "rateApp",
  "survey",
];

export function phoneSlicesOf(state: object = {}) {
  return Object.fromEntries(Object.entries(state).filter(([key]) => PHONE_SLICES.includes(key)));
}
