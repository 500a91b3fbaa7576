import { useState } from "react";
import { StatusBar } from "react-native";
import { $tooltipArrowStyle, $tooltipContentStyle } from "@/components/nvl/tooltip/tooltipStyles";
import { useWalkthrough } from "@/components/nvl/tooltip/useWalkthrough";
import { Constants } from "@/config/constants/Constants";
import { phoneOS } from "@/platform/device";
import type { TutorialSection } from "@/store/core/tutorial";
import { useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

/** A status bar above this height surrounds a notch. */
const PLAIN_STATUS_BAR = 24;

/** The walkthroughs of the header and the priced list. They wait for the welcome step. */
export function useTutorial(section: TutorialSection, totalSteps: number) {
  const welcomeDone = useAppSelector((state) => state.auth.welcomeDone);
  const [statusBarHeight] = useState(() => StatusBar.currentHeight ?? 0);
  const walkthrough = useWalkthrough(section, {
    storageKey: Constants.ASYNC_STORAGE.TUTORIAL_SCREENS,
    lastStep: totalSteps - 1,
    mayStart: welcomeDone,
  });

  function getTopAdjustment() {
    if (phoneOS === "ios") return 0;
    if (statusBarHeight === 0) return 60;
    return statusBarHeight > PLAIN_STATUS_BAR ? -40 : -spacing.medium;
  }

  function getStepAdjustmentForPricedList(step: number) {
    if (phoneOS === "ios") return 0;
    const adjustment = getTopAdjustment();
    if (step === 0) return adjustment + spacing.small;
    if (step !== 1 && step !== 2) return adjustment;
    if (statusBarHeight > 0) return adjustment - spacing.tiny;
    return adjustment + (step === 1 ? spacing.small : spacing.medium);
  }

  return {
    ...walkthrough,
    toolTipVisible: walkthrough.toolTipVisible && welcomeDone,
    getTopAdjustment,
    getStepAdjustmentForPricedList,
    $tooltipContentStyle,
    $tooltipArrowStyle,
    totalSteps,
  };
}
