import type { FastifyInstance } from "fastify";
import { only } from "../http";
import { ARRIVALS, type Arrival, connectPhone, sendPush, takeLaunchMessage } from "../push";

export function routes(app: FastifyInstance) {
  app.get("/push/messages", (_, reply) => {
    reply.hijack();
    reply.raw.writeHead(200, { "content-type": "text/event-stream", "cache-control": "no-cache" });
    reply.raw.flushHeaders();
    connectPhone(reply.raw);
  });

  app.get("/push/launch", async () => ({ message: takeLaunchMessage() }));

  app.post<{ Body: { data: Record<string, string>; how: Arrival } }>(
    "/control/push",
    { schema: { body: only({ data: { type: "object" }, how: { enum: ARRIVALS } }) } },
    async ({ body }) => {
      sendPush(body.data, body.how);
      return {};
    },
  );
}
