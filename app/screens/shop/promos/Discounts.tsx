import { FlatList, StyleSheet, useWindowDimensions, View } from "react-native";
import { Image } from "@/components/base/Image";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { ErrorVScreen } from "@/components/checkout/ErrorVScreen";
import { Spinner } from "@/components/kit/Spinner";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { DiscountCard } from "@/screens/shop/promos/DiscountCard";
import { DiscountChooser } from "@/screens/shop/promos/DiscountChooser";
import { usePromoData } from "@/screens/shop/promos/usePromoData";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getBankPromotions } from "@/store/shop/ecommerceHome.thunks";
import { selectAwaitsBankPromotions } from "@/store/shop/homeSections";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, darkGrey100, grey200, grey700, lightBlue100, lightBlue400 } = colors.palette;

/** The least height of a window in which fixed filters leave enough room for the list. */
const HIGH_ENOUGH = 700;

export function Discounts() {
  const dispatch = useAppDispatch();
  const { tabBar } = useBottomBars();
  const isAwaited = useAppSelector(selectAwaitsBankPromotions);
  const hasFailed = useAppSelector(({ ecommerceHome }) => ecommerceHome.errorBankPromotions);
  const promoData = usePromoData();
  const { discountFilter, banks } = promoData;
  const isHigh = useWindowDimensions().height >= HIGH_ENOUGH;
  // The banks may take up many rows, so they scroll away with the list.
  const isFixed = isHigh && discountFilter !== "por_banco_tarjeta";
  const noMatch =
    banks.length > 0 ? <SpokenText tx="promoScreen.noDiscounts" style={styles.none} /> : null;
  const header = (
    <View style={[styles.header, isFixed && styles.fixed]}>
      <View style={styles.notice}>
        <Text tx="promoScreen.onlineShoppingTitle" style={styles.noticeText} />
        <Image source={require("@/assets/images/OnlinePromotions.svg")} style={styles.picture} />
      </View>
      <Text role="heading" aria-level={2} tx="promoScreen.discountSubtitle" style={styles.title} />
      <DiscountChooser promoData={promoData} />
    </View>
  );
  if (hasFailed && banks.length === 0) {
    return (
      <View style={[styles.failed, { paddingBottom: tabBar }]}>
        <ErrorVScreen buttonAction={() => dispatch(getBankPromotions())} />
      </View>
    );
  }
  return (
    <>
      {isFixed && header}
      <FlatList
        // A change of filter takes the list back to its top.
        key={discountFilter}
        data={promoData.getFilteredDiscounts()}
        initialNumToRender={4}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: tabBar + spacing.large }]}
        ListHeaderComponent={isFixed ? null : header}
        ListEmptyComponent={isAwaited ? <Spinner inline /> : noMatch}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => <DiscountCard promotion={item} />}
      />
    </>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  failed: { flex: 1 },
  list: { padding: spacing.medium },
  header: { gap: spacing.small, marginBottom: spacing.mediumLarge },
  fixed: { marginBottom: 0, padding: spacing.medium, paddingBottom: spacing.extraSmall },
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
