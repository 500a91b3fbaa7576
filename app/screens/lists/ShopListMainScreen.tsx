import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ShopListMainScreen() {
  return <PlaceholderScreen name="ShopListMainScreen" />;
}
