import { useWalkthrough } from "@/components/nvl/tooltip/useWalkthrough";
import { Constants } from "@/config/constants/Constants";
import type { TutorialSection } from "@/store/core/tutorial";
import { useAppSelector } from "@/store/hooks";

export function useTutorial(section: TutorialSection, totalSteps: number, isOffered = true) {
  const welcomeDone = useAppSelector((state) => state.auth.welcomeDone);
  const walkthrough = useWalkthrough(section, {
    storageKey: Constants.ASYNC_STORAGE.TUTORIAL_SCREENS,
    lastStep: totalSteps - 1,
    mayStart: welcomeDone && isOffered,
  });

  return {
    ...walkthrough,
    toolTipVisible: walkthrough.toolTipVisible && welcomeDone,
    totalSteps,
  };
}
