import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function SearchByLocationScreen() {
  return <PlaceholderScreen name="SearchByLocationScreen" />;
}
