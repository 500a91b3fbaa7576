import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function CouponDetailScreen() {
  return <PlaceholderScreen name="CouponDetailScreen" />;
}
