import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** Whether the screen around it is the one that the user sees; outside of screens always. */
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
