import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";

/** Gives the back button to the screen in front. False from `action` runs the next handler. */
export function useBackAction(action: () => unknown) {
  const isFocused = useIsFocused();
  const onPress = useEffectEvent(action);
  useEffect(() => {
    if (isFocused) return backButton.addHandler(() => onPress() !== false);
  }, [isFocused]);
}
