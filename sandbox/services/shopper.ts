import type { FastifyInstance } from "fastify";
import { exactly } from "../http";
import { shopperChat, shopperFarewell } from "../pages/shopper";

const KEYS = ["mail", "dni", "nombre_cliente", "id_tienda", "optional"];

const querystring = {
  ...exactly(Object.fromEntries(KEYS.map((key) => [key, "string"]))),
  required: ["id_tienda"],
};

/** The web site of the personal shopper, which the app opens for "Asistente de compras". */
export function routes(app: FastifyInstance) {
  app.get<{ Querystring: { nombre_cliente?: string; id_tienda: string } }>(
    "/shopper",
    { schema: { querystring } },
    ({ query }, reply) =>
      reply.type("text/html").send(shopperChat(query.nombre_cliente, query.id_tienda)),
  );
  app.get("/shopper/return-to-app", (_request, reply) =>
    reply.type("text/html").send(shopperFarewell()),
  );
}
