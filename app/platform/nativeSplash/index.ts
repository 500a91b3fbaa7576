import { hide, preventAutoHideAsync, setOptions } from "expo-splash-screen";
import type { NativeSplash } from "@/platform/nativeSplash/types";

export const nativeSplash: NativeSplash = {
  hold() {
    setOptions({ fade: false, duration: 0 });
    preventAutoHideAsync();
  },
  hide,
};
