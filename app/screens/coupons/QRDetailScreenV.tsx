import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function QRDetailScreenV() {
  return <PlaceholderScreen name="QRDetailScreenV" />;
}
