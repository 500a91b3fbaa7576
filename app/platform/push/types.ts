export type PushMessage = { data?: Record<string, string> };

export type PushPermission = "granted" | "provisional" | "denied";

export type Push = {
  /** Asks the user, if the phone still allows asking. */
  requestPermission(): Promise<PushPermission>;
  deviceToken(): Promise<string>;
  onForeground(listener: (message: PushMessage) => void): () => void;
  /** A new handler replaces the last one. */
  handleBackground(handler: (message: PushMessage) => void): void;
  /** Reports notifications through which the user returns to the running app. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  launchMessage(): Promise<PushMessage | null>;
};
