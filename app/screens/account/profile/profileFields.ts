import type { User } from "@/services/user/types";
import type { TextKey } from "@/texts/translate";

/** Where a field is changed: in the app's e-mail sheet, or on the web site after that notice. */
export type FieldChange = "sheet" | "email" | "phone" | "password";

export type Field = { labelTx: TextKey; value: string; change?: FieldChange; isMissing?: boolean };

/** The rows that the record has. The shop's address counts only while it is a known one. */
export function profileFields(user: User, knownEmails: string[]): Field[] {
  const shopEmail = user.emailEcommerce ?? "";
  const rows: (Omit<Field, "value"> & { value?: string | number })[] = [
    { labelTx: "profileScreen.entries.dni", value: user.claveDoc ?? "" },
    { labelTx: "profileScreen.entries.firstName", value: user.nombre },
    { labelTx: "profileScreen.entries.lastName", value: user.apellido },
    { labelTx: "profileScreen.entries.email", value: user.email, change: "email" },
    {
      labelTx: "profileScreen.entries.ecommerceEmail",
      value: shopEmail,
      change: "sheet",
      isMissing: !shopEmail || !knownEmails.includes(shopEmail),
    },
    { labelTx: "profileScreen.entries.phone", value: user.telefono, change: "phone" },
    { labelTx: "profileScreen.entries.address", value: user.direccion },
    { labelTx: "profileScreen.entries.password", value: user.password, change: "password" },
  ];
  return rows
    .filter(({ value }) => value !== undefined)
    .map((row) => ({ ...row, value: String(row.value || "") }));
}
