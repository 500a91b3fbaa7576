import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FavoriteBranch() {
  return <PlaceholderScreen name="FavoriteBranch" />;
}
