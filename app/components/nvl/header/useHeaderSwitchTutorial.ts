import type { HeaderUser } from "@/components/nvl/header/types";
import { useTutorial } from "@/components/nvl/tooltip/useTutorial";

/** What the five bubbles about the switch have in common. A guest, who can't use it, sees none. */
export function useHeaderSwitchTutorial(user: HeaderUser | undefined) {
  const tutorialProps = useTutorial("headerSwitch", 5);
  return {
    tutorialProps,
    showTutorial: Boolean(user),
    placement: "bottom",
    tooltipStyle: { width: "100%", marginTop: tutorialProps.getTopAdjustment() },
  } as const;
}
