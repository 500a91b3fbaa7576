export type Links = {
  /** The link that started the app, if one did. */
  launchLink(): Promise<string | null>;
  /** Links that reach the running app. Returns the function that removes the listener. */
  onLink(listener: (url: string) => void): () => void;
  /** Hands any address to the phone. Fails when nothing there can open it. */
  open(address: string): Promise<void>;
};
