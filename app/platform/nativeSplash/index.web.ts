import type { NativeSplash } from "@/platform/nativeSplash/types";

/** A browser shows no splash picture. */
export const nativeSplash: NativeSplash = {
  hold() {},
  hide() {},
};
