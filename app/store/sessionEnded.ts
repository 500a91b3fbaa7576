import { createAction } from "@reduxjs/toolkit";

/** Dispatched at logout. The store resets all slices except `PHONE_SLICES`. */
export const sessionEnded = createAction("session/ended");

/** These slices outlive a logout. `app` and `auth` reset their personal fields themselves. */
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
