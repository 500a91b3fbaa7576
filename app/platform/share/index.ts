import { Share } from "react-native";
import type { ShareSheet } from "@/platform/share/types";

export const shareSheet: ShareSheet = {
  async share({ message }) {
    await Share.share({ message });
  },
};
