import type { useTutorial } from "@/components/coupons/useTutorial";
import { AnchoredTooltip } from "@/components/nvl/tooltip/AnchoredTooltip";
import { useAppSelector } from "@/store/hooks";

/** The news that the favourite is weekly now; it has been switched off since everybody knows. */
const IS_ANNOUNCED = false;

export function TooltipFeature({ tutorial }: { tutorial: ReturnType<typeof useTutorial> }) {
  const isLoading = useAppSelector((state) => state.categories.isLoadingAllCategories);
  return (
    <AnchoredTooltip
      isVisible={IS_ANNOUNCED && !isLoading && tutorial.favoritePopUp}
      placement="bottom"
      onClose={() => tutorial.setFavoritePopUp(false)}
      contentStyle={tutorial.$tooltipContentStyle}
      arrowStyle={tutorial.$tooltipArrowStyle}
      content={tutorial.renderTooltipContent()}
    />
  );
}
