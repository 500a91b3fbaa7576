import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function CouponDetailScreenV() {
  return <PlaceholderScreen name="CouponDetailScreenV" />;
}
