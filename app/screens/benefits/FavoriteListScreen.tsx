import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FavoriteListScreen() {
  return <PlaceholderScreen name="FavoriteListScreen" />;
}
