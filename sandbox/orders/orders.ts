import type { Checkout } from "../cart/checkout";
import { ELECTRO, FOOD } from "../cart/groups";
import { now } from "../clock";
import type { Person } from "../data/people";
import { kept } from "../state";
import type { Charge } from "./cards";
import { endOf, type Kind, type Stage, type Status, stagesOf } from "./stages";

export type Purchase = Omit<Checkout, "spent" | "invoiceAddress" | "replacementPreference">;

export interface Order {
  /** The payment's number, followed by "-01". */
  id: string;
  person: Person;
  purchase: Purchase;
  charge: Charge;
  kind: Kind;
  /** The time that the customer was promised, in milliseconds. A delay doesn't change it. */
  estimate: number;
  /** Past and coming stages: the order moves on as the shop's clock passes them. */
  stages: [Stage, ...Stage[]];
  cancelReason?: string;
}

/** The oldest comes first. */
export const placedOrders = kept((): Order[] => []);

const numbers = kept(() => ({ last: 1583920471000 }));

export function nextNumber(): string {
  numbers().last += 37;
  return String(numbers().last);
}

function kindOf({ groupId, place }: Purchase): Kind {
  if (groupId !== FOOD.id && groupId !== ELECTRO.id) return "EXTERNAL";
  const way = place.channel === "delivery" ? "DELIVERY" : "PICKUP";
  if (place.salesChannel === "IMMEDIATE") return `${way}_IMMEDIATE`;
  return `${way}_SCHEDULED_${groupId === FOOD.id ? "FOOD" : "ELECTRO"}`;
}

/** A delivery arrives by the end of its window; a pickup is ready when its window begins. */
function estimateOf({ window, place, shippingEstimate }: Purchase, placedAt: number): number {
  if (!window) return endOf(shippingEstimate, placedAt);
  return Date.parse(place.channel === "delivery" ? window.endDate : window.startDate);
}

type Sale = Pick<Order, "person" | "purchase" | "charge"> & { number: string; placedAt: number };

export function orderOf({ number, placedAt, ...sale }: Sale): Order {
  const kind = kindOf(sale.purchase);
  const estimate = estimateOf(sale.purchase, placedAt);
  return {
    ...sale,
    id: `${number}-01`,
    kind,
    estimate,
    stages: stagesOf(kind, placedAt, estimate),
  };
}

const isPast = ({ at }: Stage) => at <= now().getTime();

const comingStages = ({ stages }: Order) => stages.slice(1).filter((stage) => !isPast(stage));

export function stageOf({ stages }: Order): Stage {
  return stages.findLast(isPast) ?? stages[0];
}

export function advance(order: Order) {
  const [next] = comingStages(order);
  if (next) next.at = now().getTime();
}

export function delay(order: Order, milliseconds: number) {
  for (const stage of comingStages(order)) stage.at += milliseconds;
}

export function stop(order: Order, status: Status) {
  order.stages.length -= comingStages(order).length;
  order.stages.push({ status, at: now().getTime() });
}

export function canBeCancelled(order: Order): boolean {
  const { status } = stageOf(order);
  return !["DELIVERY_IN_TRANSIT", "PENDING_DISPATCH", "COMPLETED", "CANCELED"].includes(status);
}
