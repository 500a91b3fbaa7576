import { FlatList, StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { CarouselSection } from "@/components/shop/CarouselSection";
import { CustomVBanner } from "@/components/shop/CustomVBanner";
import { SkeletonVProducts, SkeletonVTimedBanner } from "@/components/shop/skeletons";
import { useOpenProducts } from "@/components/shop/useOpenProducts";
import { currentMonth } from "@/screens/shop/currentMonth";
import { useHomeLoading } from "@/screens/shop/useHomeLoading";
import { useAppSelector } from "@/store/hooks";
import { selectAwaitsProducts, selectPromoSections } from "@/store/shop/homeSections";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { capitalize } from "@/utils/names";

/** The month's banners, then its carousels. */
export function Promos() {
  useHomeLoading();
  const { tabBar } = useBottomBars();
  const openProducts = useOpenProducts();
  const isAwaited = useAppSelector(selectAwaitsProducts);
  const { banners, carousels } = useAppSelector(selectPromoSections);
  return (
    <FlatList
      data={[...banners, ...carousels]}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: tabBar + spacing.large }}
      ListHeaderComponent={
        <Text
          role="heading"
          aria-level={2}
          tx="promoScreen.promosOfMonth"
          txOptions={{ month: capitalize(currentMonth()) }}
          style={styles.title}
        />
      }
      ListEmptyComponent={isAwaited ? Placeholders : null}
      renderItem={({ item }) =>
        "products" in item ? (
          <CarouselSection carousel={item} />
        ) : (
          <CustomVBanner banner={item} onPress={openProducts} />
        )
      }
    />
  );
}

function Placeholders() {
  return (
    <>
      <SkeletonVTimedBanner />
      <SkeletonVProducts />
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    ...typography.styles.BodyMBold("", colors.palette.darkGrey100),
    marginTop: spacing.medium,
    marginHorizontal: spacing.medium,
  },
});
