export type Clipboard = {
  /** Never fails; tells whether the text is on the clipboard now. */
  write(text: string): Promise<boolean>;
};
