import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function DeliveryMethodsScreen() {
  return <PlaceholderScreen name="DeliveryMethodsScreen" />;
}
