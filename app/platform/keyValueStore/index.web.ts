import type { KeyValueStore } from "@/platform/keyValueStore/types";
import { SECURE_PREFIX } from "@/platform/secureStore/prefix";

export const keyValueStore: KeyValueStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  clear: async () => {
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith(SECURE_PREFIX)) localStorage.removeItem(key);
    }
  },
};
