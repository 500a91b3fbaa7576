import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PhotoProfileScreen() {
  return <PlaceholderScreen name="PhotoProfileScreen" />;
}
