import { Share } from "react-native";
import type { ShareSheet } from "@/platform/share/types";

/** In browsers `Share` is their own `navigator.share`. */
export const shareSheet: ShareSheet = {
  async share({ message }) {
    await Share.share({ message });
  },
};
