import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PricedListCoupons() {
  return <PlaceholderScreen name="PricedListCoupons" />;
}
