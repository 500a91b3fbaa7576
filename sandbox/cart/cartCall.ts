import type { FastifyInstance, FastifyRequest } from "fastify";
import { type Session, sessionOf } from "../commerce";
import { type Cart, cartOf } from "./carts";
import { orderFormOf } from "./orderForm";

interface Call<Body> {
  session: Session;
  cart: Cart;
  body: FastifyRequest<{ Body: Body }>["body"];
  params: Record<string, string>;
}

/** Serves a call such as "POST /order/carts/items": runs `act` and answers with the order form. */
export function cartCall<Body = undefined>(
  shop: FastifyInstance,
  address: `${"GET" | "POST" | "PUT" | "DELETE"} /${string}`,
  bodySchema: object | undefined,
  act: (call: Call<Body>) => void,
) {
  const [method = "", url = ""] = address.split(" ");
  shop.route<{ Body: Body; Params: Record<string, string> }>({
    method,
    url,
    schema: bodySchema && { body: bodySchema },
    handler(request) {
      const session = sessionOf(request);
      act({ session, cart: cartOf(session.person), body: request.body, params: request.params });
      return orderFormOf(session);
    },
  });
}
