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

function focus(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}

const isFocusLost = () => document.activeElement === document.body;

export const dialogFocus: DialogFocus = {
  remember() {
    const { activeElement } = document;
    return () => {
      if (isFocusLost()) focus(activeElement);
    };
  },
  hold(dialog, onEscape) {
    if (!(dialog instanceof HTMLElement)) return () => {};
    const elements = outside(dialog);
    for (const element of elements) count(element, 1);

    dialog.tabIndex = -1;
    dialog.style.outline = "none";
    if (!dialog.contains(document.activeElement)) focus(dialog);

    const onKeyDown = (event: KeyboardEvent) => {
      const isTopmost = !dialog.closest("[inert]");
      if (event.key !== "Escape" || event.defaultPrevented || !isTopmost) return;
      event.preventDefault();
      onEscape();
    };
    document.addEventListener("keydown", onKeyDown);
    return () => {
      document.removeEventListener("keydown", onKeyDown);
      for (const element of elements) count(element, -1);
      const { activeElement } = document;
      if (activeElement instanceof HTMLElement && dialog.contains(activeElement)) {
        activeElement.blur();
      }
    };
  },
  mend(dialog) {
    if (isFocusLost() && dialog instanceof HTMLElement) focus(dialog);
  },
};
