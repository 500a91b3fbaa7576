import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FavoriteBalanceScreen() {
  return <PlaceholderScreen name="FavoriteBalanceScreen" />;
}
