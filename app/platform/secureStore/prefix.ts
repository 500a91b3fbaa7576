/** Keeps the browser's secure texts apart from the plain ones, which share its one storage. */
export const SECURE_PREFIX = "secure:";
