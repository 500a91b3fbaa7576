import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";

/** Phones' screen readers say a message that appears or changes. Browsers need `aria-live`. */
export function useSpoken(message: string | false | undefined) {
  useEffect(() => {
    if (message) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
}
