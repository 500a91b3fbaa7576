import type { FastifyInstance } from "fastify";
import { mails } from "../mails";
import { inbox } from "../pages/inbox";
import { website } from "../pages/website";

export function routes(app: FastifyInstance) {
  app.get("/mail", (_request, reply) => reply.type("text/html").send(inbox(mails())));

  app.get("/web/*", ({ url }, reply) =>
    reply.type("text/html").send(website(decodeURIComponent(url.replace(/\?.*/, "")))),
  );
}
