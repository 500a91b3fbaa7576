import { device } from "@/platform/device";
import { listen } from "@/platform/listen";
import type { Push } from "@/platform/push/types";
import { pageListeners, testPage } from "@/platform/testPage";

const { foreground, background, opened } = pageListeners.push;

export const push: Push = {
  requestPermission: async () => "granted",
  deviceToken: async () => `browser-push-token-${await device.uniqueId()}`,
  onForeground: (listener) => listen(foreground, listener),
  handleBackground(handler) {
    background.clear();
    background.add(handler);
  },
  onOpened: (listener) => listen(opened, listener),
  launchMessage: async () => testPage.launchMessage ?? null,
};
