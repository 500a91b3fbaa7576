export type ShareSheet = {
  /** Fails where there is no share sheet, as in most desktop browsers. */
  share(content: { message: string }): Promise<void>;
};
