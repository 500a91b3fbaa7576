import type { FastifyInstance, FastifyReply } from "fastify";
import { exactly, refuse } from "../http";
import { CARDS, WALLET } from "../orders/cards";
import { isPayable, type Payment, pay, payments } from "../orders/payments";
import { closedPage, paymentPage, walletPage } from "../pages/payment";

type ByKey = { Params: { key: string } };
type Choice = { Body: { card: string; installments: number } };

const withKey = (key?: string) => payments().find((payment) => payment.key === key);
const withNumber = (number?: string) => payments().find((payment) => payment.number === number);

const show = (reply: FastifyReply, page: string) =>
  reply.type("text/html").header("cache-control", "no-store").send(page);

const placed = ({ number }: Payment) => `/pasarela/checkout/orderPlaced?og=${number}`;

function charge(key: string, { card: id, installments }: Choice["Body"]) {
  const payment = withKey(key) ?? refuse(404, "No such payment");
  const card = [...CARDS, WALLET].find((one) => one.id === id);
  if (!card?.plans.includes(installments)) refuse(400, "No such card or number of instalments");
  pay(payment, { card, installments });
  const status = payment.state === "paid" ? "approved" : "rejected";
  return `/checkout/gatewayCallback/${payment.number}/${status}`;
}

/** Links whose path begins with "/checkout" open the app, so the payment pages have other paths. */
export function routes(app: FastifyInstance) {
  app.get<ByKey>("/pasarela/pago/:key", ({ params }, reply) => {
    const payment = withKey(params.key);
    if (payment?.state === "paid") return reply.redirect(placed(payment));
    return show(reply, payment && isPayable(payment) ? paymentPage(payment) : closedPage());
  });

  app.get<{ Querystring: { pago?: string } }>("/billetera/checkout", ({ query }, reply) => {
    const payment = withKey(query.pago);
    return show(reply, payment && isPayable(payment) ? walletPage(payment) : closedPage(payment));
  });

  app.post<ByKey & Choice>(
    "/pasarela/pago/:key",
    { schema: { body: exactly({ card: "string", installments: "integer" }) } },
    ({ params, body }) => ({ callback: charge(params.key, body) }),
  );

  // A callback only reports: whatever status its address names, the payment stays as it is.
  app.get<{ Params: { number: string } }>(
    "/pasarela/checkout/gatewayCallback/:number/:status",
    ({ params }, reply) => {
      const payment = withNumber(params.number);
      return payment?.state === "paid"
        ? reply.redirect(placed(payment))
        : show(reply, closedPage());
    },
  );

  app.get<{ Querystring: { og?: string } }>("/pasarela/checkout/orderPlaced", ({ query }, reply) =>
    show(reply, closedPage(withNumber(query.og))),
  );
}
