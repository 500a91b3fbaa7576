import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FastDeliveryTemporaryDisabledScreen() {
  return <PlaceholderScreen name="FastDeliveryTemporaryDisabledScreen" />;
}
