/**
 * Makes a function that shuts elements off behind a dialog and returns its undo. An element behind
 * several dialogs stays shut off until the undo of each has been called.
 */
export function shutOut<Element>(setShut: (element: Element, isShut: boolean) => void) {
  const dialogsOf = new Map<Element, number>();

  function count(element: Element, change: 1 | -1) {
    const dialogs = (dialogsOf.get(element) ?? 0) + change;
    if (dialogs > 0) dialogsOf.set(element, dialogs);
    else dialogsOf.delete(element);
    setShut(element, dialogs > 0);
  }

  return (elements: Element[]) => {
    for (const element of elements) count(element, 1);
    return () => {
      for (const element of elements) count(element, -1);
    };
  };
}
