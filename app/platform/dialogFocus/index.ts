import { AccessibilityInfo, TextInput } from "react-native";
import type { DialogFocus } from "@/platform/dialogFocus/types";

const hideKeyboard = () => TextInput.State.currentlyFocusedInput()?.blur();

/** The views themselves keep a phone's screen reader inside, and pass on its escape gesture. */
export const dialogFocus: DialogFocus = {
  remember() {
    const field = TextInput.State.currentlyFocusedInput();
    return () => field?.focus();
  },
  hold(dialog) {
    hideKeyboard();
    AccessibilityInfo.sendAccessibilityEvent(dialog, "focus");
    return hideKeyboard;
  },
  mend() {},
};
