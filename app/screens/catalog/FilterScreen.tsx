import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FilterScreen() {
  return <PlaceholderScreen name="FilterScreen" />;
}
