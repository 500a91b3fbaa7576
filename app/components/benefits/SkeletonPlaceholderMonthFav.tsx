import { CARD_HEIGHT } from "@/components/benefits/monthFav/types";
import { Skeleton } from "@/components/nvl/Skeleton";

/** A placeholder as high as the weekly favourite's card, or as its compact form. */
export function SkeletonPlaceholderMonthFav({ type }: { type?: "secondary" }) {
  return <Skeleton height={type ? 76 : CARD_HEIGHT} borderRadius={12} />;
}
