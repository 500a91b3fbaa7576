import type { DialogFocus } from "@/platform/dialogFocus/types";

/** How many open dialogs keep an element shut. */
const shut = new Map<Element, number>();

function count(element: Element, change: 1 | -1) {
  const dialogs = (shut.get(element) ?? 0) + change;
  shut.set(element, dialogs);
  element.toggleAttribute("inert", dialogs > 0);
  if (dialogs === 0) shut.delete(element);
}

/** Everything beside the dialog and beside what it lies in, except spoken notices. */
function outside(dialog: Element): Element[] {
  const { parentElement: parent } = dialog;
  if (!parent) return [];
  const beside = [...parent.children].filter(
    (element) => element !== dialog && !element.querySelector(":scope > [aria-live]"),
  );
  return parent === document.body ? beside : [...beside, ...outside(parent)];
}

function hasFocus(element: Element) {
  return element.contains(document.activeElement);
}

export const dialogFocus: DialogFocus = {
  remember() {
    const { activeElement } = document;
    return () => {
      const isFocusLost = document.activeElement === document.body;
      if (isFocusLost && activeElement instanceof HTMLElement) {
        activeElement.focus({ preventScroll: true });
      }
    };
  },
  hold(dialog, onEscape) {
    if (!(dialog instanceof HTMLElement)) return () => {};
    const elements = outside(dialog);
    for (const element of elements) count(element, 1);

    dialog.tabIndex = -1;
    dialog.style.outline = "none";
    if (!hasFocus(dialog)) dialog.focus({ preventScroll: true });

    const onKeyDown = ({ key }: KeyboardEvent) => {
      if (key === "Escape") onEscape();
    };
    dialog.addEventListener("keydown", onKeyDown);
    return () => {
      dialog.removeEventListener("keydown", onKeyDown);
      for (const element of elements) count(element, -1);
      if (hasFocus(dialog) && document.activeElement instanceof HTMLElement) {
        document.activeElement.blur();
      }
    };
  },
};
