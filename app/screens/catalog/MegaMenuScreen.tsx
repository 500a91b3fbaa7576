import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function MegaMenuScreen() {
  return <PlaceholderScreen name="MegaMenuScreen" />;
}
