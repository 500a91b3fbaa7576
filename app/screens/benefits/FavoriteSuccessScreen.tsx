import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FavoriteSuccessScreen() {
  return <PlaceholderScreen name="FavoriteSuccessScreen" />;
}
