import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function Tracking() {
  return <PlaceholderScreen name="Tracking" />;
}
