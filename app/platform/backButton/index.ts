import { BackHandler, Platform } from "react-native";
import type { BackButton } from "@/platform/backButton/types";

export const backButton: BackButton = {
  addHandler(handler) {
    const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
    return () => subscription.remove();
  },
  closeApp: () => BackHandler.exitApp(),
  canCloseApp: Platform.OS === "android",
};
