import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ProductListScreen() {
  return <PlaceholderScreen name="ProductListScreen" />;
}
