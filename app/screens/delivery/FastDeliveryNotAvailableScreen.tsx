import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FastDeliveryNotAvailableScreen() {
  return <PlaceholderScreen name="FastDeliveryNotAvailableScreen" />;
}
