export type FaqQuestion = { id: number | string; question: string; answer: string; order: number };

/** `questions` are in the order in which they are shown. */
export type FaqCategory = { id: number | string; name: string; questions: FaqQuestion[] };
