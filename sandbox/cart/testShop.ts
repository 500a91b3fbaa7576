import { afterAll, beforeAll, beforeEach } from "vitest";
import type { Sku } from "../catalog/types";
import { setClock } from "../clock";
import { openSession } from "../commerce";
import { reset } from "../control";
import { personWith } from "../people";
import { startSandbox } from "../server";
import type { OrderForm } from "./orderForm";

export const MARIANA = 30111222;
export const FEDERICO = 28333444;
export const GRACIELA = 25666777;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});

beforeEach(() => {
  reset();
  // A Friday: a test counts the delivery windows of the weekend after it.
  setClock("2026-03-06T10:30:00-03:00");
});

afterAll(() => sandbox.close());

export type Phone = ReturnType<typeof phoneOf>;

export function phoneOf(dni: number) {
  const person = personWith(dni);
  if (!person) throw new Error(`Nobody has the DNI ${dni}`);
  const session = openSession(person, sandbox.address);

  async function send<Answer = OrderForm>(call: string, body?: object) {
    const [method, path] = call.split(" ");
    const response = await fetch(`${sandbox.address}/commerce/v1${path}`, {
      method,
      headers: { "content-type": "application/json", "x-customer-session": session.token },
      body: JSON.stringify(body),
    });
    const answer: Answer = await response.json();
    return { status: response.status, answer };
  }

  async function ask<Answer = OrderForm>(call: string, body?: object) {
    const { status, answer } = await send<Answer>(call, body);
    if (status !== 200) throw new Error(`${call}: ${status} ${JSON.stringify(answer)}`);
    return answer;
  }

  const add = ({ id, product }: Sku, quantity = 1) =>
    ask("POST /order/carts/items", {
      salesChannel: "SCHEDULED",
      items: [{ id, quantity, seller: product.seller.id }],
    });

  return { person, session, send, ask, add, cart: () => ask("GET /order/carts/user-id") };
}
