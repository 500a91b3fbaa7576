import type { NativeSplash } from "@/platform/nativeSplash/types";

/** The page itself contains the brand mark, and the app is drawn over it. */
export const nativeSplash: NativeSplash = {
  hold() {},
  hide: () => document.getElementById("splash")?.remove(),
};
