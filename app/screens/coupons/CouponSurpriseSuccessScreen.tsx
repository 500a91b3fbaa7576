import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function CouponSurpriseSuccessScreen() {
  return <PlaceholderScreen name="CouponSurpriseSuccessScreen" />;
}
