import { CARD_HEIGHT } from "@/components/benefits/monthFav/types";
import { Skeleton } from "@/components/nvl/Skeleton";

/** Keeps the room of the weekly favourite's card, or of its compact form. */
export function SkeletonPlaceholderMonthFav({ type }: { type?: "secondary" }) {
  return <Skeleton height={type ? 76 : CARD_HEIGHT} borderRadius={12} />;
}
