export type Clipboard = {
  /** Never rejects. Returns whether the text is on the clipboard now. */
  write(text: string): Promise<boolean>;
};
