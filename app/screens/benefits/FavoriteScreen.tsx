import { useLayoutEffect } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { useTutorial } from "@/components/coupons/useTutorial";
import { Constants } from "@/config/constants/Constants";
import { navigate } from "@/navigation/ref";
import { BenefitFrame } from "@/screens/benefits/BenefitFrame";
import { RecentFavoriteCarousel } from "@/screens/benefits/favorite/RecentFavoriteCarousel";
import { TooltipFeature } from "@/screens/benefits/favorite/TooltipFeature";
import { Top5Feature } from "@/screens/benefits/favorite/Top5Feature";
import { shared } from "@/screens/benefits/sharedStyles";
import { fetchTopSubCategories, getRecentFavoritesAct } from "@/store/benefits/categories.thunks";
import { useAppDispatch } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { loadString, save } from "@/utils/storage";

/** Three ways to this week's favourite: the ranking, an earlier one, or all categories. */
export function FavoriteScreen() {
  const dispatch = useAppDispatch();
  const tutorial = useTutorial("favorite");
  const { setFavoritePopUp } = tutorial;

  // Before the first frame, which then shows the placeholders.
  useLayoutEffect(() => {
    dispatch(fetchTopSubCategories());
    dispatch(getRecentFavoritesAct());
    checkWeeklyFavoritePopUp(setFavoritePopUp);
  }, [dispatch, setFavoritePopUp]);

  return (
    <BenefitFrame leftIcon="back" styleChildren={styles.page}>
      <TooltipFeature tutorial={tutorial} />
      <Text
        tx="favoriteScreen.selectCategory"
        size="lg"
        weight="bold"
        style={[shared.inset, shared.blue, shared.centred]}
      />
      <Top5Feature />
      <RecentFavoriteCarousel />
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

/** The phone keeps a mark of whom the announcement was offered to. */
async function checkWeeklyFavoritePopUp(setFavoritePopUp: (isNews: boolean) => void) {
  const { FAVORITE_POP_UP } = Constants.ASYNC_STORAGE;
  const mark = await loadString(FAVORITE_POP_UP);
  if (mark === null) {
    setFavoritePopUp(true);
    await save(FAVORITE_POP_UP, false);
  } else if (mark === "false") {
    setFavoritePopUp(false);
  }
}

const styles = StyleSheet.create({
  page: { gap: spacing.medium, paddingTop: spacing.large, paddingBottom: spacing.large },
  all: { padding: spacing.small },
  picture: { width: 38, height: 38, borderRadius: 8 },
});
