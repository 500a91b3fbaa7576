import type { FastifyInstance } from "fastify";
import { exactly } from "../http";

const OPERATION = /\btranscribe\s*\(\s*\$audio\s*:\s*String!\s*\)/i;
const AUDIO = /^(data:audio\/[\w.+-]+;base64,)?[A-Za-z0-9+/]+=*$/;

const fields = exactly({ query: "string", variables: "object" });
const body = {
  ...fields,
  properties: { ...fields.properties, variables: exactly({ audio: "string" }) },
};

/** Stands in for the speech recognition, and hears "leche" in every recording. */
export function routes(app: FastifyInstance) {
  app.post<{ Body: { query: string; variables: { audio: string } } }>(
    "/_v/private/graphql/v1",
    { schema: { body }, bodyLimit: 10 * 1024 * 1024 },
    ({ body: { query, variables } }, reply) => {
      if (!OPERATION.test(query)) {
        return reply.code(400).send({ data: null, errors: [{ message: "Unknown operation" }] });
      }
      const transcribe = AUDIO.test(variables.audio)
        ? { success: true, transcript: "leche", error: null }
        : { success: false, transcript: null, error: "The audio is no base64" };
      return { data: { transcribe } };
    },
  );
}
