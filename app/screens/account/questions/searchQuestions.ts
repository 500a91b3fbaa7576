import type { FaqCategory } from "@/services/faqs/types";
import { normalizeText } from "@/utils/normalizeText";

export function searchQuestions(categories: FaqCategory[], text: string): FaqCategory[] {
  const wanted = normalizeText(text);
  return categories
    .map((category) => ({
      ...category,
      questions: category.questions.filter(({ question }) =>
        normalizeText(question).includes(wanted),
      ),
    }))
    .filter(({ questions }) => questions.length > 0);
}
