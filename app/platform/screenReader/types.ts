/** Whether the phone reads the screen out. Browsers don't tell. */
export type UseScreenReader = () => boolean;
