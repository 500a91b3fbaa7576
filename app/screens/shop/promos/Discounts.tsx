import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { Spinner } from "@/components/kit/Spinner";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { DiscountCard } from "@/screens/shop/promos/DiscountCard";
import { DiscountChooser } from "@/screens/shop/promos/DiscountChooser";
import { getFilteredDiscounts, issuersOf, NO_FILTER } from "@/screens/shop/promos/discountFilters";
import { useAppSelector } from "@/store/hooks";
import { selectAwaitsBankPromotions } from "@/store/shop/homeSections";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, darkGrey100, grey200, grey700, lightBlue100, lightBlue400 } = colors.palette;

/** The discounts of banks and cards. The filters scroll away with them: a small phone has no room for both. */
export function Discounts() {
  const { tabBar } = useBottomBars();
  const promotions = useAppSelector(({ ecommerceHome }) => ecommerceHome.bankPromotions);
  const isAwaited = useAppSelector(selectAwaitsBankPromotions);
  const [filter, setFilter] = useState(NO_FILTER);
  const noMatch =
    promotions.length > 0 ? <SpokenText tx="promoScreen.noDiscounts" style={styles.none} /> : null;
  return (
    <FlatList
      data={getFilteredDiscounts(promotions, filter)}
      initialNumToRender={4}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom: tabBar + spacing.large }]}
      ListHeaderComponent={
        <View style={styles.header}>
          <View style={styles.notice}>
            <Text tx="promoScreen.onlineShoppingTitle" style={styles.noticeText} />
            <Image
              source={require("@/assets/images/OnlinePromotions.svg")}
              style={styles.picture}
            />
          </View>
          <Text
            role="heading"
            aria-level={2}
            tx="promoScreen.discountSubtitle"
            style={styles.title}
          />
          <DiscountChooser filter={filter} issuers={issuersOf(promotions)} onChange={setFilter} />
        </View>
      }
      ListEmptyComponent={isAwaited ? <Spinner inline /> : noMatch}
      ItemSeparatorComponent={Line}
      renderItem={({ item }) => <DiscountCard promotion={item} />}
    />
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  list: { padding: spacing.medium },
  header: { gap: spacing.small, marginBottom: spacing.mediumLarge },
  notice: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.medium,
    borderWidth: 1,
    borderColor: lightBlue400,
    borderRadius: spacing.small,
    backgroundColor: lightBlue100,
  },
  noticeText: { ...typography.styles.BodyMBold("", blue300), flex: 1 },
  picture: { width: 56, height: 56 },
  title: typography.styles.BodyMBold("", darkGrey100),
  none: { ...typography.styles.bodyS("", grey700), textAlign: "center" },
  line: { height: 1, marginBottom: spacing.medium, backgroundColor: grey200 },
});
