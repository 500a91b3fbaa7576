import { Settings } from "react-native-fbsdk-next";
import type { AppEvents } from "@/platform/appEvents/types";

export const appEvents: AppEvents = {
  initialise: () => Settings.initializeSDK(),
  async allowAdvertiserTracking() {
    await Settings.setAdvertiserTrackingEnabled(true);
  },
};
