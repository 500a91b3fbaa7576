import type { AppState, AppStateName } from "@/platform/appState/types";
import { listen } from "@/platform/listen";
import { pageListeners, testPage } from "@/platform/testPage";

const shownOrHidden = (): AppStateName => (document.hidden ? "background" : "active");

let current = shownOrHidden();
listen(pageListeners.appState, (state) => {
  current = state;
});
document.addEventListener("visibilitychange", () => testPage.appState(shownOrHidden()));

export const appState: AppState = {
  current: () => current,
  onChange: (listener) => listen(pageListeners.appState, listener),
};
