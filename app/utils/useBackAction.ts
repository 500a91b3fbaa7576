import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";

/** If `action` returns false, the handler that was added before this one runs. */
export function useBackAction(action: () => unknown) {
  const isFocused = useIsFocused();
  const onPress = useEffectEvent(action);
  useEffect(() => {
    if (isFocused) return backButton.addHandler(() => onPress() !== false);
  }, [isFocused]);
}
