import type { InAppBrowser } from "@/platform/inAppBrowser/types";

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => false,
  async close() {},
  async open() {
    throw new Error("No browser opens inside the browser");
  },
};
