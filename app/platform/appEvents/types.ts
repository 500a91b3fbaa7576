/** Facebook's record of what brought people to the app. */
export type AppEvents = {
  initialise(): void;
  allowAdvertiserTracking(): Promise<void>;
};
