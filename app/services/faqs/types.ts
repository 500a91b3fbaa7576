export type FaqQuestion = { id: number | string; question: string; answer: string; order: number };

/** `questions` are sorted by `order`. */
export type FaqCategory = { id: number | string; name: string; questions: FaqQuestion[] };
