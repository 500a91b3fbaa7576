import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function AllCategories() {
  return <PlaceholderScreen name="AllCategories" />;
}
