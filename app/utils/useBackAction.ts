import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";

/** Lets the calling screen answer the phone's back button for as long as it exists. */
export function useBackAction(action: () => boolean) {
  const onPress = useEffectEvent(action);
  useEffect(() => backButton.addHandler(() => onPress()), []);
}
