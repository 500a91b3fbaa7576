import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function WebViewContainer() {
  return <PlaceholderScreen name="WebViewContainer" />;
}
