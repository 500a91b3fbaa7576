export const RATE_TYPES = { BAD: "mala", GOOD: "buena", REGULAR: "regular" } as const;
