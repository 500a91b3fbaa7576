import { useEffectEvent, useLayoutEffect } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { useTutorial } from "@/components/coupons/useTutorial";
import { Constants } from "@/config/constants/Constants";
import { navigate } from "@/routes/ref";
import { BenefitFrame } from "@/screens/benefits/BenefitFrame";
import { RecentFavoriteCarousel } from "@/screens/benefits/favorite/RecentFavoriteCarousel";
import { TooltipFeature } from "@/screens/benefits/favorite/TooltipFeature";
import { Top5Feature } from "@/screens/benefits/favorite/Top5Feature";
import { useRecentFavorites } from "@/screens/benefits/favorite/useRecentFavorites";
import { useSubcategories } from "@/screens/benefits/favorite/useSubcategories";
import { shared } from "@/screens/benefits/sharedStyles";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { loadString, save } from "@/utils/storage";

export function FavoriteScreen() {
  const subcategories = useSubcategories();
  const { recentFavorites, isLoadingRecentFavorites, fetchRecentFavorites } = useRecentFavorites();
  const tutorial = useTutorial("favorite");

  // The loads start in a layout effect, so that the first frame already shows the placeholders.
  const onOpen = useEffectEvent(() => {
    subcategories.getTopSubCategories();
    checkWeeklyFavoritePopUp(tutorial.setFavoritePopUp);
    fetchRecentFavorites();
  });
  useLayoutEffect(() => onOpen(), []);

  return (
    <BenefitFrame leftIcon="back" styleChildren={styles.page}>
      <TooltipFeature tutorial={tutorial} />
      <Text
        tx="favoriteScreen.selectCategory"
        size="lg"
        weight="bold"
        style={[shared.inset, shared.blue, shared.centred]}
      />
      <Top5Feature {...subcategories} />
      <RecentFavoriteCarousel
        favoriteList={recentFavorites}
        loading={isLoadingRecentFavorites}
        onPress={subcategories.handlePressSubcategory}
      />
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={() => navigate("AllCategories")}
        style={[shared.card, shared.row, shared.inset, styles.all]}
      >
        <Image source={require("@/assets/images/Almacen.svg")} style={styles.picture} />
        <Image source={require("@/assets/images/clean.svg")} style={styles.picture} />
        <Text
          tx="favoriteScreen.showAllCategories"
          size="xs"
          weight="bold"
          style={[shared.fill, shared.blue]}
        />
        <Icon icon="caretRight" size={20} color={colors.palette.blue100} />
      </TouchableOpacity>
    </BenefitFrame>
  );
}

async function checkWeeklyFavoritePopUp(setFavoritePopUp: (isNews: boolean) => void) {
  const { FAVORITE_POP_UP } = Constants.ASYNC_STORAGE;
  const mark = await loadString(FAVORITE_POP_UP);
  if (mark === null) {
    setFavoritePopUp(true);
    const isKept = await save(FAVORITE_POP_UP, false);
    if (!isKept) console.error("Error checking weekly favorite popup:", "no mark was kept");
  } else if (mark === "false") {
    setFavoritePopUp(false);
  }
}

const styles = StyleSheet.create({
  page: { gap: spacing.medium, paddingTop: spacing.large, paddingBottom: spacing.large },
  all: { padding: spacing.small },
  picture: { width: 38, height: 38, borderRadius: 8 },
});
