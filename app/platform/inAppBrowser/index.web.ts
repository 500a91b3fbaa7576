import type { InAppBrowser } from "@/platform/inAppBrowser/types";

/** The app is in a browser already: addresses are opened as links. */
export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => false,
  async close() {},
  async open() {
    throw new Error("No browser opens inside the browser");
  },
};
