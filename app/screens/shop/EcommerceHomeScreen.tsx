import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function EcommerceHomeScreen() {
  return <PlaceholderScreen name="EcommerceHomeScreen" />;
}
