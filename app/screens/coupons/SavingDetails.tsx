import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function SavingDetails() {
  return <PlaceholderScreen name="SavingDetails" />;
}
