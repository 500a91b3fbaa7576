import { Linking } from "react-native";
import type { OpenAppSettings } from "@/platform/appSettings/types";

export const openAppSettings: OpenAppSettings = () => {
  Linking.openSettings().catch((error) => console.error("The settings did not open:", error));
};
