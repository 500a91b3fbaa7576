import { CARD_HEIGHT } from "@/components/benefits/monthFav/types";
import { Skeleton } from "@/components/nvl/Skeleton";

export function SkeletonPlaceholderMonthFav({ type }: { type?: "secondary" }) {
  return <Skeleton height={type ? 76 : CARD_HEIGHT} borderRadius={12} />;
}
