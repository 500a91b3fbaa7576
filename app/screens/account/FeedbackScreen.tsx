import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FeedbackScreen() {
  return <PlaceholderScreen name="FeedbackScreen" />;
}
