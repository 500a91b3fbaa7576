import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";

/** Lets the calling screen answer the phone's back button while it is in front. */
export function useBackAction(action: () => boolean) {
  const isFocused = useIsFocused();
  const onPress = useEffectEvent(action);
  useEffect(() => {
    if (isFocused) return backButton.addHandler(() => onPress());
  }, [isFocused]);
}
