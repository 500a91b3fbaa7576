import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Person } from "./data/people";
import { bearerOf, originOf, type Routes, refuse } from "./http";
import { personWith } from "./people";
import { kept } from "./state";
import { issueToken, subjectOf } from "./tokens";

const YEAR = 365 * 24 * 60 * 60;

export interface Session {
  token: string;
  person: Person;
  /** The sandbox's address as the phone knows it, or empty: see `sessionWith`. */
  origin: string;
}

const sessions = kept(() => new Map<string, Session>());

export function openSession(person: Person, origin = ""): Session {
  return remember({ token: issueToken("shop", String(person.user.dni), YEAR), person, origin });
}

function remember(session: Session): Session {
  sessions().set(session.token, session);
  return session;
}

/** A token names its customer, so a session from before a restart or reset can be restored. */
export function sessionWith(token: string, origin = ""): Session | undefined {
  const person = personWith(subjectOf("shop", token));
  const session = sessions().get(token) ?? (person && remember({ token, person, origin }));
  // After a restart the cart's socket may restore the session first, without an origin.
  if (session) session.origin ||= origin;
  return session;
}

export function customerIdOf({ user }: Person): string {
  return `cliente-${user.id}`;
}

export function sessionOf(request: FastifyRequest): Session {
  const token = String(request.headers["x-customer-session"]);
  return sessionWith(token, originOf(request)) ?? refuse(403, "Unknown customer session");
}

async function needServiceToken(request: FastifyRequest) {
  if (!subjectOf("service", bearerOf(request))) refuse(401, "Invalid or expired access token");
}

export function commerce(app: FastifyInstance, routes: Routes) {
  app.register(async (first) => routes(first), { prefix: "/commerce/v1" });
  app.register(
    async (second) => {
      second.addHook("preValidation", needServiceToken);
      routes(second);
    },
    { prefix: "/commerce/v2" },
  );
}
