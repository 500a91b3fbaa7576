import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function DeliveryOptionsScreen() {
  return <PlaceholderScreen name="DeliveryOptionsScreen" />;
}
