/** Facebook's SDK, which measures the app's advertising. */
export type AppEvents = {
  initialise(): void;
  allowAdvertiserTracking(): Promise<void>;
};
