import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function DeliveryScreen() {
  return <PlaceholderScreen name="DeliveryScreen" />;
}
