import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ScannedProduct() {
  return <PlaceholderScreen name="ScannedProduct" />;
}
