import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function AvailableDeliveryOptionsScreen() {
  return <PlaceholderScreen name="AvailableDeliveryOptionsScreen" />;
}
