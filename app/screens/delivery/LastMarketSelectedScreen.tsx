import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function LastMarketSelectedScreen() {
  return <PlaceholderScreen name="LastMarketSelectedScreen" />;
}
