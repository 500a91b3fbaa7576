import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FastDeliveryNoResultsScreen() {
  return <PlaceholderScreen name="FastDeliveryNoResultsScreen" />;
}
