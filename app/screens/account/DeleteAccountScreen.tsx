import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function DeleteAccountScreen() {
  return <PlaceholderScreen name="DeleteAccountScreen" />;
}
