import { refuse } from "../http";
import { people, personWith } from "../people";
import { findOrder } from "./history";
import { advance, delay, placedOrders, stageOf, stop } from "./orders";
import { payments } from "./payments";
import { sampleOrder } from "./sampleOrder";
import { type Kind, MINUTE } from "./stages";

function orderWith(id: string) {
  const [order] = people().flatMap((person) => findOrder(person, id) ?? []);
  return order ?? refuse(404, `No order ${id}`);
}

export function placeOrder(dni: string | number, kind: Kind): string {
  const order = sampleOrder(personWith(dni) ?? refuse(404, `No customer ${dni}`), kind);
  placedOrders().push(order);
  return order.id;
}

export const advanceOrder = (id: string) => advance(orderWith(id));

export const failOrder = (id: string) => stop(orderWith(id), "ERROR");

export const cancelOrder = (id: string) => stop(orderWith(id), "CANCELED");

/** The promised time stays the same, so the order may become late. */
export const delayOrder = (id: string, minutes: number) => delay(orderWith(id), minutes * MINUTE);

/** The payment that was started first comes first. */
export function paymentsMade() {
  return payments()
    .filter(({ state }) => state === "paid")
    .map(({ number }) => orderWith(number))
    .map((order) => ({
      orderId: order.id,
      dni: String(order.person.user.dni),
      total: order.purchase.totals.total,
      card: order.charge.card.name,
      installments: order.charge.installments,
      status: stageOf(order).status,
      cancelReason: order.cancelReason,
    }));
}
