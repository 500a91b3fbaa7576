import { expect, test } from "vitest";
import {
  buildEmailsFromUser,
  type EmailOwner,
  mergeEmails,
  readEmails,
} from "@/services/session/emailLists";

const ana = { nombre: "Ana", apellido: "Paz" };

/** "*" marks a confirmed address, ">" the one that the online shop uses. */
function marks(emails: ReturnType<typeof buildEmailsFromUser>): string[] {
  return emails.map(
    ({ email, isValidated, isEcommerce }) =>
      `${isEcommerce ? ">" : ""}${isValidated ? "*" : ""}${email}`,
  );
}

test.each<[string, EmailOwner, string[]]>([
  ["nothing known", ana, []],
  ["no shop address: the account's own is current", { email: "Ana@x.ar" }, [">*Ana@x.ar"]],
  [
    "no account address: the first recorded one is current",
    { dMailsVTEX: [{ mail: "b@x.ar", verificado: false }] },
    [">b@x.ar"],
  ],
  [
    "an address recorded twice, or as the account's, stands once",
    {
      email: "ana@x.ar",
      emailEcommerce: "B@x.ar",
      dMailsVTEX: [
        { mail: "ANA@x.ar", verificado: false },
        { mail: " ", verificado: true },
        { mail: "b@x.ar ", verificado: true },
        { mail: "B@X.ar", verificado: false },
      ],
    },
    ["*ana@x.ar", ">*b@x.ar"],
  ],
])("addresses of a stored user: %s", (_, user, expected) => {
  expect(marks(buildEmailsFromUser(user))).toEqual(expected);
});

test("the back end's list is led by the account's address, confirmed whatever the list says", () => {
  const names = { firstName: "A.", lastName: "P." };
  const listed = [
    { email: "b@x.ar", isValidated: false, isEcommerce: true, ...names },
    { email: "ANA@X.AR", isValidated: false, isEcommerce: false, ...names },
  ];
  const merged = mergeEmails(listed, { ...ana, email: " ana@x.ar", emailEcommerce: "b@x.ar" });
  expect(marks(merged)).toEqual(["*ana@x.ar", ">b@x.ar"]);
  expect(merged[0]).toMatchObject({ firstName: "Ana", lastName: "Paz" });
});

test("an entry without an address can't be chosen", () => {
  const list = [
    null,
    { isValidated: true },
    { email: " " },
    { email: "b@x.ar", isValidated: "no" },
  ];
  expect(marks(readEmails(list))).toEqual(["b@x.ar"]);
});
