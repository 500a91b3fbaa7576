import { Share } from "react-native";
import type { ShareSheet } from "@/platform/share/types";

/** In browsers React Native's `Share` calls `navigator.share`. */
export const shareSheet: ShareSheet = {
  async share({ message }) {
    await Share.share({ message });
  },
};
