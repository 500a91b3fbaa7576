import { argentineTime } from "../clock";

export type Status =
  | "ORDER_RECEIVED"
  | "ORDER_IN_PROCESS"
  | "DELIVERY_IN_TRANSIT"
  | "PENDING_DISPATCH"
  | "AVAILABLE_IN_PICKUP"
  | "EXTERNAL_SELLER"
  | "COMPLETED"
  | "CANCELED"
  | "ERROR";

/** The order has this status from `at` on, which is in milliseconds. */
export interface Stage {
  status: Status;
  at: number;
}

export const MINUTE = 60 * 1000;
/** In minutes, whereas `MINUTE` is in milliseconds. */
const HOUR = 60;
const DAY = 24 * HOUR;

/** When an order reaches its later stages: minutes after its estimate, or before if negative. */
const WAYS = {
  DELIVERY_IMMEDIATE: { ORDER_IN_PROCESS: -55, DELIVERY_IN_TRANSIT: -25, COMPLETED: -3 },
  PICKUP_IMMEDIATE: { ORDER_IN_PROCESS: -55, AVAILABLE_IN_PICKUP: -10, COMPLETED: 2 * HOUR },
  DELIVERY_SCHEDULED_FOOD: {
    ORDER_IN_PROCESS: -270,
    DELIVERY_IN_TRANSIT: -3 * HOUR,
    COMPLETED: -40,
  },
  PICKUP_SCHEDULED_FOOD: { ORDER_IN_PROCESS: -90, AVAILABLE_IN_PICKUP: -10, COMPLETED: 3 * HOUR },
  DELIVERY_SCHEDULED_ELECTRO: {
    ORDER_IN_PROCESS: -2 * DAY,
    DELIVERY_IN_TRANSIT: -9 * HOUR,
    PENDING_DISPATCH: -3 * HOUR,
    COMPLETED: -30,
  },
  PICKUP_SCHEDULED_ELECTRO: {
    ORDER_IN_PROCESS: -2 * DAY,
    AVAILABLE_IN_PICKUP: -HOUR,
    COMPLETED: DAY,
  },
  EXTERNAL: { EXTERNAL_SELLER: -4 * DAY, COMPLETED: -30 },
} satisfies Record<string, Partial<Record<Status, number>>>;

export type Kind = keyof typeof WAYS;

export const KINDS = Object.keys(WAYS) as Kind[];

export function stagesOf(kind: Kind, placedAt: number, estimate: number): [Stage, ...Stage[]] {
  const way = Object.entries(WAYS[kind]) as [Status, number][];
  return [
    { status: "ORDER_RECEIVED", at: placedAt },
    ...way.map(([status, minutes]) => ({
      status,
      at: Math.max(placedAt + MINUTE, estimate + minutes * MINUTE),
    })),
  ];
}

/** When a shipping time such as "1h" or "3bd" (business days) is over. Days end at 18:00. */
export function endOf(shippingEstimate: string, from: number): number {
  const amount = Number.parseInt(shippingEstimate, 10);
  if (shippingEstimate.endsWith("h")) return from + amount * HOUR * MINUTE;

  const evening = new Date(`${argentineTime(new Date(from)).slice(0, 10)}T18:00:00-03:00`);
  for (let left = amount; left > 0; ) {
    evening.setUTCDate(evening.getUTCDate() + 1);
    const isWeekend = [0, 6].includes(evening.getUTCDay());
    if (!isWeekend || !shippingEstimate.endsWith("bd")) left -= 1;
  }
  return evening.getTime();
}
