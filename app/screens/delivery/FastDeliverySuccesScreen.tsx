import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FastDeliverySuccesScreen() {
  return <PlaceholderScreen name="FastDeliverySuccesScreen" />;
}
