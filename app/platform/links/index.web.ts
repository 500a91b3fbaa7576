import type { Links } from "@/platform/links/types";
import { listen } from "@/platform/listen";
import { pageListeners, testPage } from "@/platform/testPage";

const NEW_TAB = /^https?:/i;
const SAME_TAB = /^(tel|mailto):/i;

/** Of a page that is loaded anew: its address has been followed already. */
const isAnew = history.state !== null;

export const links: Links = {
  async launchLink() {
    if (isAnew) return null;
    history.replaceState("followed", "");
    return location.href;
  },
  onLink: (listener) => listen(pageListeners.link, listener),
  async open(address) {
    if (NEW_TAB.test(address)) window.open(address, "_blank", "noopener");
    else if (SAME_TAB.test(address)) location.assign(address);
    else throw new Error(`No app here opens ${address}`);
    testPage.opened.push(address);
  },
};
