import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** What the phone's own bar covers at the bottom of a screen. A tab bar already stands above it. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabBar = useContext(BottomTabBarHeightContext) !== undefined;
  return isAboveTabBar ? 0 : bottom;
}
