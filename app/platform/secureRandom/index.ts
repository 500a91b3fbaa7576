import { getRandomValues, randomUUID } from "expo-crypto";
import type { SecureRandom } from "@/platform/secureRandom/types";

export const secureRandom: SecureRandom = {
  makeAvailable() {
    if (globalThis.crypto) return;
    Object.defineProperty(globalThis, "crypto", { value: { getRandomValues, randomUUID } });
  },
};
