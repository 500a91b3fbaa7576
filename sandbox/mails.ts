import { kept } from "./state";

export interface Mail {
  to: string;
  subject: string;
  text: string;
  button: string;
  link: string;
  sentAt: string;
}

export const mails = kept((): Mail[] => []);
