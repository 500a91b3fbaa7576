import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ScannerScreen() {
  return <PlaceholderScreen name="ScannerScreen" />;
}
