/** Whether a screen reader is on. Browsers don't tell, so there it is always false. */
export type UseScreenReader = () => boolean;
