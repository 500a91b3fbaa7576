/** Whether a screen reader is on. Always false in browsers, which don't tell. */
export type UseScreenReader = () => boolean;
