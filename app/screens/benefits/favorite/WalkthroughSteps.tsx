import type { ReactNode } from "react";
import type { useTutorial } from "@/components/coupons/useTutorial";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { AnchoredTooltip } from "@/components/nvl/tooltip/AnchoredTooltip";

const TEXTS = [
  "tutorial.weeklyFavoriteFirstStepTitle",
  "tutorial.weeklyFavoriteSecondStepTitle",
  "tutorial.weeklyFavoriteThirdStepTitle",
] as const;

type Props = { tutorial: ReturnType<typeof useTutorial>; steps: number[]; children: ReactNode };

export function WalkthroughSteps({ tutorial, steps, children }: Props) {
  const isInFront = useIsInFront();
  const tx = TEXTS[tutorial.step];
  return (
    <AnchoredTooltip
      isVisible={isInFront && tutorial.toolTipVisible && steps.includes(tutorial.step)}
      placement="bottom"
      onClose={tutorial.handlePressOmitir}
      content={tx && tutorial.renderFavoriteTutorial(tx, tutorial.step)}
    >
      {children}
    </AnchoredTooltip>
  );
}
