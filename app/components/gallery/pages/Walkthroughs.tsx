import { View } from "react-native";
import { Button } from "@/components/base/Button";
import { Text } from "@/components/base/Text";
import { useTutorial } from "@/components/coupons/useTutorial";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { AnchoredTooltip } from "@/components/nvl/tooltip/AnchoredTooltip";
import { Constants } from "@/config/constants/Constants";
import { setWelcomeDone } from "@/store/core/auth";
import { setStep } from "@/store/core/tutorial";
import { useAppDispatch } from "@/store/hooks";
import { spacing } from "@/theme/spacing";
import { remove } from "@/utils/storage";

const { MYCOUPONS_SCREEN, TUTORIAL_SCREENS } = Constants.ASYNC_STORAGE;

/** The header's walkthrough waits for `welcomeDone`. */
export function Walkthroughs() {
  const dispatch = useAppDispatch();

  async function startOver() {
    await remove(TUTORIAL_SCREENS);
    await remove(MYCOUPONS_SCREEN);
    dispatch(setStep({ section: "headerSwitch", step: 0 }));
    dispatch(setWelcomeDone(false));
  }

  return (
    <>
      <View style={{ marginHorizontal: -spacing.medium }}>
        <NVLHeader
          user={{ nombre: "María", apellido: "Gómez" }}
          rightIcon="bell"
          hasEcommerceSwitch
        />
      </View>
      <Button text="Terminar la bienvenida" onPress={() => dispatch(setWelcomeDone(true))} />
      <Button text="Olvidar lo que ya se mostró" onPress={startOver} />
      <WeeklyFavourite />
    </>
  );
}

function WeeklyFavourite() {
  const { favoritePopUp, setFavoritePopUp, ...tutorial } = useTutorial("favorite");
  return (
    <>
      <AnchoredTooltip
        isVisible={favoritePopUp}
        placement="top"
        onClose={() => setFavoritePopUp(false)}
        content={tutorial.renderTooltipContent()}
      >
        <Button text="Aviso del favorito semanal" onPress={() => setFavoritePopUp(true)} />
      </AnchoredTooltip>
      <Text preset="bold" text={`Favorito, paso ${tutorial.step}`} />
      {tutorial.renderFavoriteTutorial("tutorial.weeklyFavoriteFirstStepTitle", 0)}
      {tutorial.renderFavoriteTutorial("tutorial.weeklyFavoriteThirdStepTitle", 2)}
      <Text preset="bold" text="Cupones" />
      {tutorial.renderTooltipButtons("couponTutorial.firstStep")}
      {tutorial.renderTooltipButtons("couponTutorial.fourthStep", true)}
    </>
  );
}
