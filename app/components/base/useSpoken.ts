import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";

/**
 * Makes phones' screen readers say the message when it appears or changes. Does nothing in
 * browsers, where the text needs `aria-live`.
 */
export function useSpoken(message: string | false | undefined) {
  useEffect(() => {
    if (!message) return;
    // A screen may show a message in its first render only, before it begins to load.
    const timer = setTimeout(() => AccessibilityInfo.announceForAccessibility(message));
    return () => clearTimeout(timer);
  }, [message]);
}
