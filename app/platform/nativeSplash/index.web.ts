import type { NativeSplash } from "@/platform/nativeSplash/types";

/** The page itself contains the brand mark, over which the app is drawn. */
export const nativeSplash: NativeSplash = {
  hold() {},
  hide: () => document.getElementById("splash")?.remove(),
};
