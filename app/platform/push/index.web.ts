import { device } from "@/platform/device";
import { listen } from "@/platform/listen";
import type { Push } from "@/platform/push/types";
import { pageListeners, testPage } from "@/platform/testPage";

const { foreground, background, opened } = pageListeners.push;

async function askSandbox() {
  const answer = await fetch("/push/launch");
  const { message } = await answer.json();
  return message;
}

function connectToSandbox() {
  new EventSource("/push/messages").onmessage = ({ data }) => {
    const { message, how } = JSON.parse(data);
    testPage.push(message, how);
  };
}

export const push: Push = {
  requestPermission: async () => "granted",
  deviceToken: async () => `browser-push-token-${await device.uniqueId()}`,
  onForeground(listener) {
    connectToSandbox();
    return listen(foreground, listener);
  },
  handleBackground(handler) {
    background.clear();
    background.add(handler);
  },
  onOpened: (listener) => listen(opened, listener),
  launchMessage: async () => testPage.launchMessage ?? askSandbox().catch(() => null),
};
