import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function AddressSearchScreen() {
  return <PlaceholderScreen name="AddressSearchScreen" />;
}
