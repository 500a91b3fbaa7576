import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** Whether the calling component's screen is in front. Always true outside of screens. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const stopFocus = navigation?.addListener("focus", onChange);
      const stopBlur = navigation?.addListener("blur", onChange);
      return () => {
        stopFocus?.();
        stopBlur?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}
