import { SECURE_PREFIX } from "@/platform/secureStore/prefix";
import type { SecureStore } from "@/platform/secureStore/types";

export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(SECURE_PREFIX + key),
  set: async (key, text) => localStorage.setItem(SECURE_PREFIX + key, text),
  remove: async (key) => localStorage.removeItem(SECURE_PREFIX + key),
};
