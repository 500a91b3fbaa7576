import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";

/** A phone's screen reader says the message when it appears or changes. Browsers need `aria-live`. */
export function useSpoken(message: string | false | undefined) {
  useEffect(() => {
    if (message) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
}
