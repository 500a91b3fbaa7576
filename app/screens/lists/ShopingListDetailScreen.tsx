import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ShopingListDetailScreen() {
  return <PlaceholderScreen name="ShopingListDetailScreen" />;
}
