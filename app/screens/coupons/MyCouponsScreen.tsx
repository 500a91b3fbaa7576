import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function MyCouponsScreen() {
  return <PlaceholderScreen name="MyCouponsScreen" />;
}
