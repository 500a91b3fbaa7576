import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function SearchProductList() {
  return <PlaceholderScreen name="SearchProductList" />;
}
