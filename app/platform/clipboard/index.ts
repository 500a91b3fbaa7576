import { setStringAsync } from "expo-clipboard";
import type { Clipboard } from "@/platform/clipboard/types";

/** The package serves browsers too, those without a secure address included. */
export const clipboard: Clipboard = {
  write: (text) => setStringAsync(text).catch(() => false),
};
