import type { SecureRandom } from "@/platform/secureRandom/types";

/** Browsers have it from the start. */
export const secureRandom: SecureRandom = {
  makeAvailable() {},
};
