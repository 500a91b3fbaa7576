import type { FastifyInstance, FastifyRequest } from "fastify";
import { type Session, sessionOf } from "../commerce";
import { refuse } from "../http";
import { type Cart, cartOf } from "./carts";
import { hasOtherHabits } from "./habits";
import { orderFormOf } from "./orderForm";

interface Call<Body> {
  session: Session;
  cart: Cart;
  body: FastifyRequest<{ Body: Body }>["body"];
  params: Record<string, string>;
}

export function currentCart(session: Session) {
  const isNone = hasOtherHabits() && cartOf(session.person).lines.length === 0;
  return isNone ? refuse(404, "There is no cart") : orderFormOf(session);
}

/** Serves a call such as "POST /order/carts/items": runs `act` and answers with the cart. */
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
      const isConfirmed = hasOtherHabits() && method !== "GET";
      return isConfirmed ? { success: true } : currentCart(session);
    },
  });
}
