import { type RouteProp, useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { TabSelector } from "@/components/kit/TabSelector";
import { EcommerceHeader } from "@/components/shop/EcommerceHeader";
import type { ShopTabs } from "@/routes/params/shop";
import { goBack } from "@/routes/ref";
import { Discounts } from "@/screens/shop/promos/Discounts";
import { Promos } from "@/screens/shop/promos/Promos";
import { useShopSession } from "@/screens/shop/useHomeLoading";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getBankPromotions } from "@/store/shop/ecommerceHome.thunks";
import { selectAwaitsBankPromotions } from "@/store/shop/homeSections";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";

const { neutral100, neutral900, red100 } = colors.palette;

export function PromoScreen({ route }: { route: RouteProp<ShopTabs, "MenuNav"> }) {
  const dispatch = useAppDispatch();
  const session = useShopSession();
  const [tab, setTab] = useState<number>(route.params?.initialTab ?? 0);
  const lacksDiscounts = useAppSelector(
    (state) => selectAwaitsBankPromotions(state) && !state.ecommerceHome.loadingBankPromotions,
  );

  useEffect(() => {
    if (session && lacksDiscounts) dispatch(getBankPromotions());
  }, [session, lacksDiscounts, dispatch]);

  return (
    <View style={styles.screen}>
      {useIsFocused() && <StatusBar barStyle="dark-content" />}
      <EcommerceHeader
        title={translate("promoScreen.title")}
        titleColor={neutral900}
        backgroundColor={neutral100}
        onBackPress={goBack}
      />
      <TabSelector
        tabs={[
          { key: "promos", title: translate("promoScreen.promoTitle"), icon: "promotions_big" },
          { key: "discounts", title: translate("promoScreen.discountTitle"), icon: "norvaleFrame" },
        ]}
        activeTab={tab}
        activeTabColor={tab === 0 ? red100 : null}
        onTabChange={setTab}
      />
      {tab === 0 ? <Promos /> : <Discounts />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background } });
