import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function QuestionDetailScreen() {
  return <PlaceholderScreen name="QuestionDetailScreen" />;
}
