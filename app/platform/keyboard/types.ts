import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

export type KeyboardEvents = {
  /** Told the height that the keyboard will have. Gives the function that ends the listening. */
  onShow(listener: (height: number) => void): () => void;
  onHide(listener: () => void): () => void;
};

/**
 * On iOS it scrolls a focused field into sight, with `extraHeight` above the keyboard, and back to
 * the top when the keyboard hides. Elsewhere it is an ordinary scroll view.
 */
export type KeyboardAwareScrollViewComponent = (
  props: ScrollViewProps & { extraHeight: number },
) => ReactNode;

/**
 * Keeps the app above the keyboard where the phone itself no longer does. `KeyboardRoom` does so
 * around the whole app; a `Modal` that one types in is another window, and has a `WindowKeyboardRoom`.
 * On iOS the keyboard covers the app, and `AboveKeyboard` lifts onto it what fills a screen.
 */
export type KeyboardRoomComponent = (props: { children: ReactNode }) => ReactNode;
