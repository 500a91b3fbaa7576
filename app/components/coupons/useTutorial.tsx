import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { NVLButton, type NVLButtonProps } from "@/components/nvl/NVLButton";
import { useWalkthrough } from "@/components/nvl/tooltip/useWalkthrough";
import { Constants } from "@/config/constants/Constants";
import type { TutorialSection } from "@/store/core/tutorial";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const LAST_COUPON_STEP = 3;
const LAST_FAVORITE_STEP = 2;

/** The walkthroughs of the coupons and of the weekly favourite. */
export function useTutorial(section: TutorialSection) {
  const walkthrough = useWalkthrough(section, {
    storageKey: Constants.ASYNC_STORAGE.MYCOUPONS_SCREEN,
    lastStep: 4,
  });
  const { step, handlePressNext, handlePressOmitir } = walkthrough;
  const [favoritePopUp, setFavoritePopUp] = useState(false);

  /** A coupon tooltip's content. `isActive` leaves only the button that ends the walkthrough. */
  function renderTooltipButtons(tx: TextKey, isActive = false) {
    return (
      <>
        <Text tx={tx} style={styles.text} />
        {isActive || step >= LAST_COUPON_STEP ? (
          <TooltipButton tx="tutorial.endTutorial" onPress={handlePressOmitir} />
        ) : (
          <View style={[styles.row, styles.couponButtons]}>
            <TooltipButton
              preset="ghost"
              tx="selectBranchScreen.button"
              onPress={handlePressOmitir}
            />
            <TooltipButton tx="stepper.after" onPress={handlePressNext} />
          </View>
        )}
      </>
    );
  }

  function renderFavoriteTutorial(tx: TextKey, favoriteStep: number) {
    const isLast = favoriteStep >= LAST_FAVORITE_STEP;
    return (
      <View style={styles.favorite}>
        <Text tx={tx} style={styles.text} />
        <View style={styles.row}>
          {isLast ? (
            <View style={styles.half} />
          ) : (
            <TooltipButton
              preset="ghost"
              tx="selectBranchScreen.button"
              onPress={handlePressOmitir}
            />
          )}
          <TooltipButton
            tx={
              favoriteStep === LAST_FAVORITE_STEP
                ? "tutorial.endTutorial"
                : "tutorial.continueTutorial"
            }
            onPress={isLast ? handlePressOmitir : handlePressNext}
          />
        </View>
      </View>
    );
  }

  function renderTooltipContent() {
    return (
      <>
        <Text
          tx="tutorial.weeklyFavoritePopUpTitle"
          style={[styles.text, styles.centred, styles.bold]}
        />
        <Text tx="tutorial.weeklyFavoritePopUpSubtitle" style={[styles.text, styles.centred]} />
        <TooltipButton
          tx="stepper.agreed"
          textStyle={[styles.label, styles.bold]}
          onPress={() => setFavoritePopUp(false)}
        />
      </>
    );
  }

  return {
    ...walkthrough,
    renderTooltipButtons,
    renderFavoriteTutorial,
    renderTooltipContent,
    favoritePopUp,
    setFavoritePopUp,
  };
}

function TooltipButton(props: NVLButtonProps) {
  return <NVLButton textStyle={styles.label} {...props} style={[styles.half, styles.button]} />;
}

const styles = StyleSheet.create({
  text: {
    fontSize: 14,
    lineHeight: 20,
    color: colors.palette.blue100,
    marginBottom: spacing.small,
  },
  centred: { textAlign: "center" },
  bold: { fontFamily: typography.primary.bold },
  row: { flexDirection: "row" },
  couponButtons: { marginTop: spacing.extraSmall, marginBottom: spacing.small },
  favorite: { paddingHorizontal: 8 },
  half: { width: "50%" },
  button: { height: 35 },
  label: { fontSize: 14, textAlign: "center" },
});
