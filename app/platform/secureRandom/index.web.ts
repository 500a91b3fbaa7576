import type { SecureRandom } from "@/platform/secureRandom/types";

export const secureRandom: SecureRandom = {
  makeAvailable() {},
};
