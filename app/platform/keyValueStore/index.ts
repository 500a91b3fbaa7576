import AsyncStorage from "@react-native-async-storage/async-storage";
import type { KeyValueStore } from "@/platform/keyValueStore/types";

export const keyValueStore: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
  clear: () => AsyncStorage.clear(),
};
