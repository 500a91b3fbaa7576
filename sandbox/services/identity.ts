import type { FastifyInstance } from "fastify";
import { exactly, refuse } from "../http";
import { personWith, takeLoginToken } from "../people";
import { issueToken, subjectOf } from "../tokens";

const HOUR = 60 * 60;
const YEAR = 365 * 24 * HOUR;

export function routes(app: FastifyInstance) {
  app.post<{ Body: { customToken: string } }>(
    "/identity/token",
    { schema: { body: exactly({ customToken: "string" }) } },
    ({ body }) => {
      const person = takeLoginToken(body.customToken) ?? refuse(400, "INVALID_CUSTOM_TOKEN");
      const uid = String(person.user.dni);
      return {
        idToken: issueToken("id", uid, HOUR),
        refreshToken: issueToken("refresh", uid, YEAR),
        uid,
      };
    },
  );

  app.post<{ Body: { refreshToken: string } }>(
    "/identity/refresh",
    { schema: { body: exactly({ refreshToken: "string" }) } },
    ({ body }) => {
      const uid = subjectOf("refresh", body.refreshToken);
      if (!uid || !personWith(uid)) refuse(400, "INVALID_REFRESH_TOKEN");
      return { idToken: issueToken("id", uid, HOUR) };
    },
  );
}
