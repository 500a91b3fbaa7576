export type FaqQuestion = { id: number; question: string; answer: string; order: number };

/** Its questions stand in the order in which they are shown. */
export type FaqCategory = { id: number; name: string; questions: FaqQuestion[] };
