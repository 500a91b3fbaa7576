import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PricedList() {
  return <PlaceholderScreen name="PricedList" />;
}
