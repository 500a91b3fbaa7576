import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function NotificationScreen() {
  return <PlaceholderScreen name="NotificationScreen" />;
}
