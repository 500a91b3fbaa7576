import { recordsOf, textOf } from "@/services/http/read";
import type { EmailEntry } from "@/services/session/types";
import type { User } from "@/services/user/types";

export type EmailOwner = Partial<
  Pick<User, "email" | "emailEcommerce" | "nombre" | "apellido" | "dMailsVTEX">
>;

function emailKey(address: string | undefined): string {
  return (address ?? "").trim().toLowerCase();
}

export function isSameEmail(one: string | undefined, other: string | undefined): boolean {
  return emailKey(one) !== "" && emailKey(one) === emailKey(other);
}

function namesOf({ nombre, apellido }: EmailOwner) {
  return { firstName: nombre || "", lastName: apellido || "" };
}

function onlineShopKey({ emailEcommerce, email }: EmailOwner): string {
  return (emailEcommerce || email || "").toLowerCase();
}

/** The account's own address first, then those that the online shop recorded for the user. */
export function buildEmailsFromUser(user: EmailOwner): EmailEntry[] {
  const found = new Map<string, { email: string; isValidated: boolean }>();
  const account = emailKey(user.email);
  if (account) found.set(account, { email: (user.email ?? "").trim(), isValidated: true });

  for (const { mail, verificado } of user.dMailsVTEX ?? []) {
    const key = emailKey(mail);
    if (key && !found.has(key)) {
      found.set(key, { email: mail.trim(), isValidated: Boolean(verificado) });
    }
  }

  const current = onlineShopKey(user) || [...found.keys()][0];
  return [...found].map(([key, address]) => ({
    ...address,
    isEcommerce: key === current,
    ...namesOf(user),
  }));
}

/** Puts the account's own address, which always counts as confirmed, before the listed ones. */
export function mergeEmails(listed: EmailEntry[], user: EmailOwner): EmailEntry[] {
  const account = emailKey(user.email);
  const others = listed.filter(({ email }) => emailKey(email) !== account);
  if (!account) return others;
  const own = {
    email: (user.email ?? "").trim(),
    isValidated: true,
    isEcommerce: account === onlineShopKey(user),
    ...namesOf(user),
  };
  return [own, ...others];
}

export function readEmails(list: unknown): EmailEntry[] {
  return recordsOf(list).flatMap((entry) => {
    const email = textOf(entry.email).trim();
    if (!email) return [];
    return {
      email,
      isValidated: entry.isValidated === true,
      isEcommerce: Boolean(entry.isEcommerce),
      firstName: textOf(entry.firstName),
      lastName: textOf(entry.lastName),
    };
  });
}
