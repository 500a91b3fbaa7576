import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { CommerceTabParams } from "@/navigation/params";
import { tab, tabBarOptions } from "@/navigation/tabBar";
import { CartScreen } from "@/screens/cart/CartScreen";
import { MegaMenuScreen } from "@/screens/catalog/MegaMenuScreen";
import { MyCouponsScreenV } from "@/screens/coupons/MyCouponsScreenV";
import { EcommerceHomeScreen } from "@/screens/shop/EcommerceHomeScreen";
import { PromoScreen } from "@/screens/shop/PromoScreen";

const Tab = createBottomTabNavigator<CommerceTabParams>();

/** The online shop's tabs. */
export function EcommerceTabNavigator() {
  return (
    <Tab.Navigator backBehavior="history" screenOptions={tabBarOptions}>
      <Tab.Screen
        name="FooterHome"
        getComponent={() => EcommerceHomeScreen}
        options={tab("Inicio", "home_big")}
      />
      <Tab.Screen
        name="MyCoupons"
        getComponent={() => MyCouponsScreenV}
        options={tab("Cupones", "coupon_big")}
      />
      <Tab.Screen name="Cart" getComponent={() => CartScreen} options={tab("Carrito", "store")} />
      <Tab.Screen
        name="MegaMenu"
        getComponent={() => MegaMenuScreen}
        options={tab("Categorías", "products")}
      />
      <Tab.Screen
        name="MenuNav"
        getComponent={() => PromoScreen}
        options={tab("Promos", "promotions")}
      />
    </Tab.Navigator>
  );
}
