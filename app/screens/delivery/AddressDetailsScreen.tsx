import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function AddressDetailsScreen() {
  return <PlaceholderScreen name="AddressDetailsScreen" />;
}
