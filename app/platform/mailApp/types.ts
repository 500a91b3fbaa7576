export type ChooserTexts = { title: string; message: string; cancel: string };

export type MailApp = {
  /** Shows the inbox of a mail app, chosen by the user. Fails when there is none. */
  openInbox(texts: ChooserTexts): Promise<void>;
};
