import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PromoScreen() {
  return <PlaceholderScreen name="PromoScreen" />;
}
