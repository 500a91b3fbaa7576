import { randomUUID } from "node:crypto";
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Person } from "./data/people";
import { bearerOf, type Routes, refuse } from "./http";
import { kept } from "./state";
import { subjectOf } from "./tokens";

/** One login to the online shop: each phone or browser has its own, the customer is the same. */
export interface Session {
  token: string;
  person: Person;
}

const sessions = kept(() => new Map<string, Session>());

export function openSession(person: Person): Session {
  const session = { token: randomUUID(), person };
  sessions().set(session.token, session);
  return session;
}

/** The customer session that a call of the commerce middleware belongs to. */
export function sessionOf(request: FastifyRequest): Session {
  const token = String(request.headers["x-customer-session"]);
  return sessions().get(token) ?? refuse(403, "Unknown customer session");
}

async function needServiceToken(request: FastifyRequest) {
  if (!subjectOf("service", bearerOf(request))) refuse(401, "Invalid or expired access token");
}

/** Serves routes of the commerce middleware under both of its versions. */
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
