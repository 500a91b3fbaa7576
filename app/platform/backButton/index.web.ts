import type { BackButton } from "@/platform/backButton/types";
import { listen } from "@/platform/listen";
import { pageListeners, testPage } from "@/platform/testPage";

export const backButton: BackButton = {
  addHandler: (handler) => listen(pageListeners.back, handler),
  closeApp: () => {
    testPage.exits.push(Date.now());
  },
  canCloseApp: false,
};
