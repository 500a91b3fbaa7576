import { testPage } from "@/platform/testPage";

const SPARE = "spare";

/** Browsers pass over entries that a page has added before anybody touched it. */
function keepSpare() {
  if (history.state !== SPARE) history.pushState(SPARE, "");
}

/** The browser's back button is the phone's: a spare entry of its history takes each press. */
export function backWithBrowser() {
  addEventListener("pointerdown", keepSpare, true);
  addEventListener("keydown", keepSpare, true);
  addEventListener("popstate", () => {
    const exits = testPage.exits.length;
    testPage.back();
    if (testPage.exits.length === exits) keepSpare();
    else history.back();
  });
}
