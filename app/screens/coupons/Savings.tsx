import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function Savings() {
  return <PlaceholderScreen name="Savings" />;
}
