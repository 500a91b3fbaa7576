export type Links = {
  /** The link that started the app, if one did. */
  launchLink(): Promise<string | null>;
  /** Links that reach the running app. Gives the function that ends the listening. */
  onLink(listener: (url: string) => void): () => void;
  /** Hands any address to the phone. Fails when nothing there can open it. */
  open(address: string): Promise<void>;
};
