import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";

/** What a file in `services/` exports as `routes`. */
export type Routes = (app: FastifyInstance) => void;

/** Ends the call with this status. */
export function refuse(statusCode: number, message: string): never {
  throw Object.assign(new Error(message), { statusCode });
}

/** The schema of a body or query that has these fields and no others. */
export function exactly(types: Record<string, string | string[]>) {
  const properties = Object.entries(types).map(([name, type]) => [name, { type }]);
  return {
    type: "object",
    properties: Object.fromEntries(properties),
    required: Object.keys(types),
    additionalProperties: false,
  };
}

/** The address under which the caller reached the sandbox. */
export function originOf(request: FastifyRequest): string {
  return `${request.protocol}://${request.host}`;
}

export function bearerOf(request: FastifyRequest): string {
  return request.headers.authorization?.replace(/^Bearer /, "") ?? "";
}

/** Lets pages of other origins call, such as those of a development server. */
export async function allowOrigin(request: FastifyRequest, reply: FastifyReply) {
  const { origin } = request.headers;
  if (!origin) return;
  reply.headers({
    "access-control-allow-origin": origin,
    "access-control-allow-methods": "GET, POST, PUT, PATCH, DELETE",
    "access-control-allow-headers":
      "Accept, Content-Type, app_version, Authorization, X-Customer-Session",
    vary: "Origin",
  });
  if (request.method === "OPTIONS") return reply.code(204).send();
}

/** The app names JSON as the type of every call, of those without a body too. */
export function readJson(_request: FastifyRequest, body: string, done: JsonRead) {
  try {
    done(null, body === "" ? undefined : JSON.parse(body));
  } catch {
    done(Object.assign(new Error("The body is no JSON"), { statusCode: 400 }));
  }
}

type JsonRead = (error: Error | null, body?: unknown) => void;
