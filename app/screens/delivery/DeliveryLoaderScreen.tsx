import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function DeliveryLoaderScreen() {
  return <PlaceholderScreen name="DeliveryLoaderScreen" />;
}
