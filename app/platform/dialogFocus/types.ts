import type { View } from "react-native";

export type DialogFocus = {
  /** Gives the function that puts the focus back where it is now. */
  remember(): () => void;
  /**
   * Moves the focus into an open dialog and keeps it there.
   * Gives the function that lets it out again.
   */
  hold(dialog: View, onEscape: () => void): () => void;
  /** Brings a focus back that was lost with a part of the dialog. */
  mend(dialog: View): void;
};
