import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function CameraScanner() {
  return <PlaceholderScreen name="CameraScanner" />;
}
