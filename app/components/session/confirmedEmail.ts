import { isSameEmail } from "@/services/session/emailLists";
import type { EmailEntry } from "@/services/session/types";
import type { User } from "@/services/user/types";

/**
 * Whether the user may shop with this address. The address of their account needs no confirmation.
 */
export function isConfirmed(entry: EmailEntry, user: User | null): boolean {
  return entry.isValidated || isSameEmail(entry.email, user?.email);
}
