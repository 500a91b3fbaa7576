import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { Icon } from "@/components/base/Icon";
import { Events } from "@/config/constants/Events";
import { TabScenes } from "@/navigation/TabScene";
import { raisedTab, tab, useCouponsTabBar, useTabBarOptions } from "@/navigation/tabBar";
import type { HomeTabParams } from "@/routes/params";
import { ChatBox } from "@/screens/account/ChatBox";
import { ScannerScreen } from "@/screens/branches/ScannerScreen";
import { MyCouponsScreen } from "@/screens/coupons/MyCouponsScreen";
import { BranchesHomeScreen } from "@/screens/home/BranchesHomeScreen";
import { MenuScreen } from "@/screens/home/MenuScreen";
import { useAppSelector } from "@/store/hooks";
import { useEcommerce } from "@/store/session/useEcommerce";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { analyticsEvent } from "@/utils/analytics";

const { blue100, grey400, neutral100 } = colors.palette;

const Tab = createBottomTabNavigator<HomeTabParams>();

const lockedCoupons = () => ({
  ...tab("Cupones", "coupon_big", grey400),
  tabBarAccessibilityLabel: `Cupones. ${translate("menuScreen.needsSignIn")}`,
});

export function BranchesTabNavigator() {
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const couponsBar = useCouponsTabBar();
  const { isVisible, hideModal } = useEcommerce();
  return (
    <Tab.Navigator
      backBehavior="history"
      // The e-mail sheet lies above the tabs, and would hide a tab that a push message opens.
      screenListeners={{ state: () => void (isVisible && hideModal()) }}
      screenOptions={useTabBarOptions()}
      layout={({ state, children }) => <TabScenes state={state}>{children}</TabScenes>}
    >
      <Tab.Screen
        name="FooterHome"
        getComponent={() => BranchesHomeScreen}
        options={tab("Inicio", "home_big")}
      />
      <Tab.Screen
        name="MyCoupons"
        getComponent={() => MyCouponsScreen}
        options={{ ...(isAuth ? tab("Cupones", "coupon_big") : lockedCoupons()), ...couponsBar }}
        listeners={{
          tabPress: (event) => {
            analyticsEvent(Events.MY_COUPONS);
            if (!isAuth) event.preventDefault();
          },
        }}
      />
      <Tab.Screen
        name="Scanner"
        getComponent={() => ScannerScreen}
        options={raisedTab(
          "Scanner",
          blue100,
          <Icon icon="barcode_big" size={40} color={neutral100} />,
        )}
        listeners={{ tabPress: () => void analyticsEvent(Events.SCANNER) }}
      />
      <Tab.Screen
        name="Chat"
        getComponent={() => ChatBox}
        options={tab("Chat", "chat")}
        listeners={{ tabPress: () => void analyticsEvent(Events.CHAT_BOT) }}
      />
      <Tab.Screen
        name="MenuNav"
        getComponent={() => MenuScreen}
        options={tab("Menú", "menu_big")}
      />
    </Tab.Navigator>
  );
}
