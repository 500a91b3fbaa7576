import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function FrequentQuestions() {
  return <PlaceholderScreen name="FrequentQuestions" />;
}
