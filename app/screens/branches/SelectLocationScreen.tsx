import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function SelectLocationScreen() {
  return <PlaceholderScreen name="SelectLocationScreen" />;
}
