import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { Icon, type IconName } from "@/components/base/Icon";
import { containerHeight } from "@/navigation/tabBarSizes";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey600, neutral100, neutral900 } = colors.palette;

/** Both tab bars float over the screens. */
export const tabBarOptions: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  tabBarActiveTintColor: blue100,
  tabBarInactiveTintColor: grey600,
  tabBarLabelStyle: { fontFamily: typography.primary.medium, fontSize: 11 },
  tabBarItemStyle: { paddingVertical: spacing.extraSmall },
  tabBarStyle: {
    position: "absolute",
    height: containerHeight,
    borderTopWidth: 0,
    borderTopLeftRadius: spacing.large,
    borderTopRightRadius: spacing.large,
    backgroundColor: neutral100,
    shadowColor: neutral900,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
    elevation: 8,
  },
};

export function tab(title: string, icon: IconName): BottomTabNavigationOptions {
  return { title, tabBarIcon: ({ color }) => <Icon icon={icon} size={28} color={color} /> };
}
