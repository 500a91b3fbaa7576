import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";

/** Lets the screen in front answer the phone's back button; `false` passes the press on. */
export function useBackAction(action: () => unknown) {
  const isFocused = useIsFocused();
  const onPress = useEffectEvent(action);
  useEffect(() => {
    if (isFocused) return backButton.addHandler(() => onPress() !== false);
  }, [isFocused]);
}
