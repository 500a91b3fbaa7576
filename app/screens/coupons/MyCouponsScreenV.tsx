import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function MyCouponsScreenV() {
  return <PlaceholderScreen name="MyCouponsScreenV" />;
}
