import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useKeyboardHeight } from "@/components/kit/useKeyboardHeight";
import { phoneOS } from "@/platform/device";

/**
 * Heights of the tab bar and of the phone's own bar. On screens with a tab bar, `phoneBar` is 0,
 * because `tabBar` includes that room.
 */
export function useBottomBars() {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  if (useAreBarsCovered()) return { tabBar: 0, phoneBar: 0 };
  return { tabBar, phoneBar: tabBar > 0 ? 0 : bottom };
}

/**
 * Android's open keyboard covers the bars at the bottom, and the app ends above that keyboard. An
 * iPhone's keyboard lies over the page. The page must keep its size there, because the scroll view
 * has measured by then how much of the page the keyboard covers.
 */
export function useAreBarsCovered() {
  return useKeyboardHeight().isKeyboardVisible && phoneOS === "android";
}
