import type { FastifyInstance } from "fastify";
import { setClock } from "../clock";
import {
  calls,
  chooseScenario,
  type Fault,
  type Network,
  next,
  reset,
  setNetwork,
} from "../control";
import { exactly, only, refuse } from "../http";
import { mails } from "../mails";

const fault = {
  type: "object",
  required: ["match", "times"],
  additionalProperties: false,
  properties: {
    match: { type: "string", pattern: "^[A-Z]+ \\S+$" },
    times: { anyOf: [{ type: "integer", minimum: 0 }, { const: "always" }] },
    status: { type: "integer" },
    body: {},
    delayMs: { type: "integer" },
    cut: { type: "boolean" },
    answerLost: { type: "boolean" },
    unreadable: { type: "boolean" },
  },
};

const network = only({}, { delayMs: { type: "integer", minimum: 0 }, seed: { type: "integer" } });

/** Controls the sandbox from outside, for example by curl. */
export function routes(app: FastifyInstance) {
  app.post("/control/reset", async () => {
    reset();
    return {};
  });

  app.post<{ Body: { name: string } }>(
    "/control/scenario",
    { schema: { body: exactly({ name: "string" }) } },
    async ({ body }) => {
      try {
        chooseScenario(body.name);
      } catch (error) {
        refuse(404, String(error));
      }
      return {};
    },
  );

  app.post<{ Body: Fault }>("/control/next", { schema: { body: fault } }, async ({ body }) => {
    next(body);
    return {};
  });

  app.post<{ Body: Network }>(
    "/control/network",
    { schema: { body: network } },
    async ({ body }) => {
      setNetwork(body);
      return {};
    },
  );

  app.post<{ Body: { time: string } }>(
    "/control/clock",
    { schema: { body: exactly({ time: "string" }) } },
    async ({ body }) => {
      if (Number.isNaN(Date.parse(body.time))) refuse(400, `"${body.time}" is no time`);
      setClock(body.time);
      return {};
    },
  );

  app.get("/control/calls", async () => calls());
  app.get("/control/mails", async () => mails());
}
