import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from "expo-web-browser";
import { phoneOS } from "@/platform/device";
import type { InAppBrowser } from "@/platform/inAppBrowser/types";

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    if (phoneOS === "ios") return true;
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  async close() {
    await dismissBrowser();
  },
  async open(address, colors) {
    await openBrowserAsync(address, {
      toolbarColor: colors.bar,
      controlsColor: colors.controls,
      dismissButtonStyle: "close",
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      showTitle: true,
      enableDefaultShareMenuItem: true,
      enableBarCollapsing: phoneOS === "android",
    });
  },
};
