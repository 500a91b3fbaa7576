import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function LastAddressScreen() {
  return <PlaceholderScreen name="LastAddressScreen" />;
}
