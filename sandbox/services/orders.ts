import type { FastifyInstance, FastifyRequest } from "fastify";
import { subCartsOf } from "../cart/subCarts";
import { commerce, sessionOf } from "../commerce";
import { exactly, originOf, refuse } from "../http";
import {
  advanceOrder,
  cancelOrder,
  delayOrder,
  failOrder,
  paymentsMade,
  placeOrder,
} from "../orders/byHand";
import { findOrder, isTracked, ordersOf } from "../orders/history";
import { canBeCancelled, stageOf, stop } from "../orders/orders";
import { startPayment } from "../orders/payments";
import { orderRecordOf, overviewEntryOf } from "../orders/records";
import { KINDS, type Kind } from "../orders/stages";

type ById = { Params: { id: string } };

/** For other people's orders the answer is the same as for orders that don't exist. */
function ownOrder(request: FastifyRequest<ById>) {
  return findOrder(sessionOf(request).person, request.params.id) ?? refuse(404, "No such order");
}

function orders(shop: FastifyInstance) {
  const noQuery = { schema: { querystring: exactly({}) } };

  shop.get("/order/checkout/payment/start", noQuery, (request) => ({
    redirectUrl: `${originOf(request)}/pasarela/pago/${startPayment(sessionOf(request)).key}`,
  }));

  shop.get<ById>("/order/checkout/payment/success/:id", noQuery, (request) => {
    const orderDetail = orderRecordOf(ownOrder(request), originOf(request));
    const { parentOrderFormId, globals, groups } = subCartsOf(sessionOf(request));
    return { orderDetail, subCarts: { parentCartId: parentOrderFormId, globals, groups } };
  });

  shop.get<ById>("/order/orders/:id", noQuery, (request) =>
    orderRecordOf(ownOrder(request), originOf(request)),
  );

  shop.post<ById & { Body: { reason?: string } }>(
    "/order/orders/:id/cancel",
    { schema: { body: { ...exactly({ reason: "string" }), required: [] } } },
    (request, reply) => {
      const order = ownOrder(request);
      if (stageOf(order).status !== "CANCELED") {
        if (!canBeCancelled(order)) refuse(409, "The order has left the store");
        stop(order, "CANCELED");
        order.cancelReason = request.body.reason;
      }
      return reply.code(204).send();
    },
  );

  shop.get("/order/tracking/orders/overview", noQuery, (request) =>
    ordersOf(sessionOf(request).person)
      .filter(isTracked)
      .map((order) => overviewEntryOf(order, originOf(request))),
  );
}

function control(app: FastifyInstance) {
  app.post<{ Body: { dni: string; kind: Kind } }>(
    "/control/orders",
    { schema: { body: exactly({ dni: "string", kind: "string" }) } },
    ({ body: { dni, kind } }) => {
      if (!KINDS.includes(kind)) refuse(400, `The kinds are: ${KINDS.join(", ")}`);
      return { orderId: placeOrder(dni, kind) };
    },
  );

  const changes = { advance: advanceOrder, fail: failOrder, cancel: cancelOrder };
  for (const [name, change] of Object.entries(changes)) {
    app.post<ById>(`/control/orders/:id/${name}`, ({ params }) => {
      change(params.id);
      return {};
    });
  }

  app.post<ById & { Body: { minutes: number } }>(
    "/control/orders/:id/delay",
    { schema: { body: exactly({ minutes: "number" }) } },
    ({ params, body }) => {
      delayOrder(params.id, body.minutes);
      return {};
    },
  );

  app.get("/control/payments", paymentsMade);
}

export function routes(app: FastifyInstance) {
  commerce(app, orders);
  control(app);
}
