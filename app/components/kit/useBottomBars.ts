import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** Heights of the bar that lies over the end of a screen: the app's tabs, else the phone's own. */
export function useBottomBars() {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  return { tabBar, phoneBar: tabBar > 0 ? 0 : bottom };
}
