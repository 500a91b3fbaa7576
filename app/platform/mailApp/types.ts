export type ChooserTexts = { title: string; message: string; cancel: string };

export type MailApp = {
  /** Opens the inbox of a mail app that the user chooses. Fails if no mail app is found. */
  openInbox(texts: ChooserTexts): Promise<void>;
};
