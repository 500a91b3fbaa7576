import type { HeaderUser } from "@/components/nvl/header/types";
import { useTutorial } from "@/components/nvl/tooltip/useTutorial";
import { useAppSelector } from "@/store/hooks";

/** What the five bubbles about the switch have in common. A guest, who can't use it, sees none. */
export function useHeaderSwitchTutorial(user: HeaderUser | undefined) {
  const tutorialProps = useTutorial("headerSwitch", 5);
  // The delivery set-up may open the e-mail sheet before the home was ever seen.
  const isUnderSheet = useAppSelector((state) => state.ecommerce.isVisible);
  return {
    tutorialProps,
    showTutorial: Boolean(user) && !isUnderSheet,
    placement: "bottom",
    tooltipStyle: { width: "100%", marginTop: tutorialProps.getTopAdjustment() },
  } as const;
}
