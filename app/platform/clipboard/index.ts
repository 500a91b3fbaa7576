import { setStringAsync } from "expo-clipboard";
import type { Clipboard } from "@/platform/clipboard/types";

/** This package works in browsers too, even on pages without https. */
export const clipboard: Clipboard = {
  write: (text) => setStringAsync(text).catch(() => false),
};
