import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function SurpiseCameraScanner() {
  return <PlaceholderScreen name="SurpiseCameraScanner" />;
}
