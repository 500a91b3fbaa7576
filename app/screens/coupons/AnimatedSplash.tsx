import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function AnimatedSplash() {
  return <PlaceholderScreen name="AnimatedSplash" />;
}
