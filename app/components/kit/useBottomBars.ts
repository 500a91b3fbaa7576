import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/**
 * Heights of the tab bar and of the phone's own bar. On screens with a tab bar, `phoneBar` is 0,
 * because `tabBar` includes that room.
 */
export function useBottomBars() {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  return { tabBar, phoneBar: tabBar > 0 ? 0 : bottom };
}
