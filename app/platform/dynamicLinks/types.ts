/** Links of the one origin that is reserved for them. They come as ordinary app links. */
export type DynamicLinks = {
  launchLink(origin: string): Promise<string | null>;
  /** Gives the function that ends the listening. */
  onLink(origin: string, listener: (url: string) => void): () => void;
};
