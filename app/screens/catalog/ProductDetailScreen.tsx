import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ProductDetailScreen() {
  return <PlaceholderScreen name="ProductDetailScreen" />;
}
