import { randomUUID } from "node:crypto";
import type { FastifyRequest } from "fastify";
import { firstPeople, type Person } from "./data/people";
import { bearerOf, refuse } from "./http";
import { kept } from "./state";
import { subjectOf } from "./tokens";

export const people = kept(firstPeople);

const loginTokens = kept(() => new Map<string, Person>());

export function personWith(dni: string | number | null | undefined): Person | undefined {
  return people().find(({ user }) => String(user.dni) === String(dni));
}

export function isSameEmail(one: string, other: string): boolean {
  return one.trim().toLowerCase() === other.trim().toLowerCase();
}

/** The account's own address always counts as verified. */
export function emailsOf({ user }: Person) {
  const others = user.dMailsVTEX.filter(({ mail }) => !isSameEmail(mail, user.email));
  return [{ mail: user.email, verificado: true }, ...others];
}

/** The app can exchange this token for an ID token once. */
export function makeLoginToken(person: Person): string {
  const token = randomUUID();
  loginTokens().set(token, person);
  return token;
}

export function takeLoginToken(token: string): Person | undefined {
  const person = loginTokens().get(token);
  loginTokens().delete(token);
  return person;
}

export function signedIn(request: FastifyRequest): Person {
  return (
    personWith(subjectOf("id", bearerOf(request))) ?? refuse(401, "Hace falta un token vigente")
  );
}
