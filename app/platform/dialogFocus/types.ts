import type { View } from "react-native";

export type DialogFocus = {
  /**
   * Returns a function that gives the focus back to the element that has it now. Phones do so only
   * for a text field with an open keyboard.
   */
  remember(): () => void;
  /**
   * Shuts off everything behind an open dialog until the returned function is called. In browsers,
   * also moves the focus into the dialog.
   */
  hold(dialog: View, onEscape: () => void): () => void;
  /**
   * Sends phones' screen readers to the dialog's title. In browsers, focuses the dialog if nothing
   * has the focus any more.
   */
  enter(dialog: View): void;
};
