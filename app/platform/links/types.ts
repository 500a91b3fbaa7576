export type Links = {
  /**
   * The link that started the app, or null. In browsers the page's address counts as that link,
   * except after a reload.
   */
  launchLink(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  /** Opens an address outside the app. Fails if no app can open it. */
  open(address: string): Promise<void>;
};
