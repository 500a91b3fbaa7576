import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FavoriteDetailScreen() {
  return <PlaceholderScreen name="FavoriteDetailScreen" />;
}
