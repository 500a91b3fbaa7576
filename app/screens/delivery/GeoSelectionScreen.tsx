import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function GeoSelectionScreen() {
  return <PlaceholderScreen name="GeoSelectionScreen" />;
}
