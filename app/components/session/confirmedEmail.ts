import { isSameEmail } from "@/services/session/emailLists";
import type { EmailEntry } from "@/services/session/types";
import type { User } from "@/services/user/types";

/** Only such an address may become the user's online-shop address: the account's own always is one. */
export function isConfirmed(entry: EmailEntry, user: User | null): boolean {
  return entry.isValidated || isSameEmail(entry.email, user?.email);
}
