import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { OptionsSlider } from "@/components/coupons/OptionsSlider";
import { Nothing } from "@/components/kit/Nothing";
import { Skeleton } from "@/components/nvl/Skeleton";
import {
  CustomFavoriteCarousel,
  RANKING_CARD,
} from "@/screens/benefits/favorite/CustomFavoriteCarousel";
import { shared } from "@/screens/benefits/sharedStyles";
import type { FavoriteSubcategory } from "@/services/benefits/types";
import { getCategories } from "@/store/benefits/categories.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** The ranking of the most chosen subcategories. */
export function Top5Feature() {
  const dispatch = useAppDispatch();
  const isRetrying = useAppSelector(
    ({ categories }) => categories.errorCategories && categories.isLoadingAllCategories,
  );
  const { topFavSubCategories, isLoadingTop5Categories, errorTopSubCat, errorCategories } =
    useAppSelector((state) => state.categories);
  if (isLoadingTop5Categories || isRetrying) return <SkeletonPlaceholderTop5Favorite />;
  if (errorCategories) return <Nothing preset="error" onRetry={() => dispatch(getCategories())} />;
  if (errorTopSubCat || topFavSubCategories.length === 0) return null;
  return <FavoriteSection title="monthFav.mostChosen" favorite={topFavSubCategories} />;
}

type SectionProps = { title: TextKey; favorite: FavoriteSubcategory[] };

function FavoriteSection({ title, favorite }: SectionProps) {
  return (
    <View>
      <View style={styles.title}>
        <Text tx={title} role="heading" weight="bold" style={shared.dark} />
      </View>
      <OptionsSlider
        data={favorite}
        snapToInterval={RANKING_CARD.width + spacing.small}
        contentContainerStyle={shared.slider}
        renderItems={(entry, index) => (
          <CustomFavoriteCarousel key={index} entry={entry} order={index + 1} />
        )}
      />
    </View>
  );
}

function SkeletonPlaceholderTop5Favorite() {
  return (
    <View accessible role="progressbar" aria-label={translate("components.loading")}>
      <View style={styles.title}>
        <Skeleton width={140} height={24} borderRadius={4} />
      </View>
      <View style={[shared.slider, styles.cut]}>
        {[1, 2, 3].map((place) => (
          <Skeleton key={place} {...RANKING_CARD} borderRadius={15} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginHorizontal: spacing.medium,
    paddingTop: spacing.medium,
    borderTopWidth: 1,
    borderColor: colors.palette.grey200,
  },
  cut: { flexDirection: "row", overflow: "hidden" },
});
