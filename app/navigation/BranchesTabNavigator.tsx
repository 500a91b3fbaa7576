import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { HomeTabParams } from "@/navigation/params";
import { tab, tabBarOptions } from "@/navigation/tabBar";
import { ChatBox } from "@/screens/account/ChatBox";
import { ScannerScreen } from "@/screens/branches/ScannerScreen";
import { MyCouponsScreen } from "@/screens/coupons/MyCouponsScreen";
import { BranchesHomeScreen } from "@/screens/home/BranchesHomeScreen";
import { MenuScreen } from "@/screens/home/MenuScreen";

const Tab = createBottomTabNavigator<HomeTabParams>();

/** The store face's tabs, for customers and guests. */
export function BranchesTabNavigator() {
  return (
    <Tab.Navigator backBehavior="history" screenOptions={tabBarOptions}>
      <Tab.Screen
        name="FooterHome"
        getComponent={() => BranchesHomeScreen}
        options={tab("Inicio", "home_big")}
      />
      <Tab.Screen
        name="MyCoupons"
        getComponent={() => MyCouponsScreen}
        options={tab("Cupones", "coupon_big")}
      />
      <Tab.Screen
        name="Scanner"
        getComponent={() => ScannerScreen}
        options={tab("Scanner", "barcode_big")}
      />
      <Tab.Screen name="Chat" getComponent={() => ChatBox} options={tab("Chat", "chat")} />
      <Tab.Screen
        name="MenuNav"
        getComponent={() => MenuScreen}
        options={tab("Menú", "menu_big")}
      />
    </Tab.Navigator>
  );
}
