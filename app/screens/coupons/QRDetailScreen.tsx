import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function QRDetailScreen() {
  return <PlaceholderScreen name="QRDetailScreen" />;
}
