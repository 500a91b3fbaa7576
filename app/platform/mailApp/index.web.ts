import type { MailApp } from "@/platform/mailApp/types";

export const mailApp: MailApp = {
  async openInbox() {
    throw new Error("A browser knows no mail app");
  },
};
