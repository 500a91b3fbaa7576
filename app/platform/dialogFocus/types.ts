import type { View } from "react-native";

export type DialogFocus = {
  /** Returns a function that puts the focus back where it is now. */
  remember(): () => void;
  /**
   * Moves the focus into an open dialog and keeps it there until the returned function is called.
   */
  hold(dialog: View, onEscape: () => void): () => void;
  /** Focuses the dialog if the focused part of it has disappeared. */
  mend(dialog: View): void;
};
