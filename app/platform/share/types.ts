export type ShareSheet = {
  /** Fails in browsers without `navigator.share`, such as Firefox on a computer. */
  share(content: { message: string }): Promise<void>;
};
