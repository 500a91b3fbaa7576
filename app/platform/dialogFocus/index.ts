import { AccessibilityInfo, TextInput } from "react-native";
import type { DialogFocus } from "@/platform/dialogFocus/types";

/** The views themselves keep a phone's screen reader inside, and pass on its escape gesture. */
export const dialogFocus: DialogFocus = {
  remember() {
    const field = TextInput.State.currentlyFocusedInput();
    return () => field?.focus();
  },
  hold(dialog) {
    TextInput.State.currentlyFocusedInput()?.blur();
    AccessibilityInfo.sendAccessibilityEvent(dialog, "focus");
    return () => {};
  },
};
