/** Until what a press has changed stands still. */
const QUIET_MS = 100;

const isSeen = (element: Element) =>
  element.isConnected &&
  element.checkVisibility({ visibilityProperty: true }) &&
  !element.closest("[inert], [aria-hidden=true]");

const frontHeading = () => [...document.querySelectorAll("h1")].findLast(isSeen);

function above(element: Element | null): Element[] {
  return element ? [element, ...above(element.parentElement)] : [];
}

/**
 * Phones tell of a new screen, browsers don't, and there a control that goes takes the focus along.
 * So the screen's heading becomes the page's title and gets the focus of a screen that is gone. If
 * only the control has gone, what stood around it gets the focus.
 */
export function keepFocus() {
  let around: Element[] = [];
  let heading: Element | undefined;
  let timer = 0;

  addEventListener("focusin", ({ target }) => {
    around = target instanceof Element ? above(target) : [];
    heading = frontHeading();
  });

  function mend() {
    const now = frontHeading();
    const page = window.frameElement?.ownerDocument ?? document;
    if (now) page.title = `${now.ariaLabel ?? now.textContent} · Norvale`;
    const [control] = around;
    // A control that is still there has been left on purpose.
    if (document.activeElement !== document.body || !control || isSeen(control)) return;
    const place = now === heading ? around.find(isSeen) : now;
    const next = place && now && place.contains(now) ? now : place;
    if (!(next instanceof HTMLElement)) return;
    next.tabIndex = -1;
    next.style.outline = "none";
    next.focus({ preventScroll: true });
  }

  new MutationObserver(() => {
    clearTimeout(timer);
    timer = window.setTimeout(mend, QUIET_MS);
  }).observe(document.body, { childList: true, subtree: true });
}
