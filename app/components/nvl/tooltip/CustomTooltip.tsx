import { useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { AnchoredTooltip } from "@/components/nvl/tooltip/AnchoredTooltip";
import type { TooltipPlacement } from "@/components/nvl/tooltip/placeBubble";
import { renderTooltipButtons } from "@/components/nvl/tooltip/renderTooltipButtons";
import type { useTutorial } from "@/components/nvl/tooltip/useTutorial";
import type { TextKey } from "@/texts/translate";
import { useHasWaited } from "@/utils/useHasWaited";

/**
 * In ms. The screen needs time to come to rest, because a bubble doesn't follow a moving control.
 */
const DELAY = 150;

type Props = {
  tutorialProps: ReturnType<typeof useTutorial>;
  children: ReactNode;
  showTutorial: boolean;
  /** The step in which this bubble shows, counted from 0. */
  currentStep: number;
  txContent: TextKey;
  placement?: TooltipPlacement;
  /** Makes this bubble the last: it has only the button that ends the walkthrough. */
  isActive?: boolean;
};

export function CustomTooltip({
  tutorialProps,
  children,
  showTutorial,
  currentStep,
  txContent,
  placement = "top",
  isActive = false,
}: Props) {
  const { step, totalSteps, toolTipVisible, handlePressNext, handlePressOmitir } = tutorialProps;
  // After a return to the screen, the bubble waits for `DELAY` again.
  const isOpen = useIsFocused();
  const isCurrent = isOpen && showTutorial && toolTipVisible && step === currentStep;
  return (
    <AnchoredTooltip
      isVisible={useHasWaited(DELAY, isCurrent)}
      onClose={handlePressOmitir}
      placement={placement}
      content={renderTooltipButtons(
        txContent,
        isActive,
        handlePressOmitir,
        handlePressNext,
        step,
        totalSteps,
      )}
    >
      {children}
    </AnchoredTooltip>
  );
}
