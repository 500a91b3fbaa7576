import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FavoriteScreen() {
  return <PlaceholderScreen name="FavoriteScreen" />;
}
