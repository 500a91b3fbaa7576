const STOPS = "button, input, textarea, [tabindex='0'], [data-passed]";

const isHidden = (element: Element) => element.closest("[aria-hidden=true]") !== null;

/**
 * React Native for Web makes a stop for the Tab key of all that can be pressed, also of what a
 * closed sheet or another screen hides.
 */
export function passHidden() {
  for (const element of document.querySelectorAll<HTMLElement>(STOPS)) {
    if (isHidden(element) === "passed" in element.dataset) continue;
    element.toggleAttribute("data-passed");
    element.tabIndex = isHidden(element) ? -1 : 0;
  }
}

/** Browsers also scroll what only cuts off its content, and so push sheets out of their place. */
function scrollBack(element: Element | null) {
  if (!element) return;
  if (getComputedStyle(element).overflow === "hidden") element.scroll(0, 0);
  scrollBack(element.parentElement);
}

/** Browsers leave a control that is half out of sight, or below a floating one, where it is. */
function reveal({ target }: FocusEvent) {
  if (!(target instanceof HTMLElement)) return;
  target.scrollIntoView({ block: "nearest", inline: "nearest" });
  const { x, y, width, height } = target.getBoundingClientRect();
  const seen = document.elementFromPoint(x + width / 2, y + height / 2);
  if (!target.contains(seen)) target.scrollIntoView({ block: "center", inline: "nearest" });
  scrollBack(target);
}

/** Keys lead to all that can be seen and used, and to nothing else. */
export function guideKeys({ key }: KeyboardEvent) {
  if (key === "Tab") passHidden();
  // A browser that fills in a form sends keys without a name.
  else if (!key?.startsWith("Arrow")) return;
  addEventListener("focusin", reveal, { once: true });
  // An arrow that only scrolled must not move what the mouse presses next.
  setTimeout(() => removeEventListener("focusin", reveal));
}
