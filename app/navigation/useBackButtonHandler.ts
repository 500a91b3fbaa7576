import { useEffect, useEffectEvent } from "react";
import { backButton } from "@/platform/backButton";
import { phoneOS } from "@/platform/device";
import { getActiveRouteName, navigationRef } from "@/routes/ref";

export function useBackButtonHandler(canExit: (routeName: string) => boolean) {
  const onPress = useEffectEvent(() => {
    if (!navigationRef.isReady()) return false;
    if (canExit(getActiveRouteName(navigationRef.getRootState()) ?? "")) {
      backButton.closeApp();
      return true;
    }
    if (!navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });

  useEffect(() => {
    if (phoneOS === "android") return backButton.addHandler(() => onPress());
  }, []);
}
