import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function CartScreen() {
  return <PlaceholderScreen name="CartScreen" />;
}
