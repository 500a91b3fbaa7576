import { argentineTime, HOUR, now } from "../clock";
import { type Cents, centsOf } from "./cents";
import type { Group } from "./groups";
import type { DeliveryPlace } from "./place";

export interface DeliveryWindow {
  startDate: string;
  endDate: string;
  price: Cents;
}

/** When a group's goods arrive: in one of the `windows`, or within `estimate` if there are none. */
export interface Shipping {
  windows: DeliveryWindow[];
  estimate: string;
  /** The lowest price of shipping, charged as long as no window is chosen. */
  from: Cents;
}

const DAYS_AHEAD = 6;
const HOURS_TO_PREPARE = 2;
const SUNDAY = 0;

const HOURS = [
  { from: "09", to: "12", pesos: 4499, onSundays: true },
  { from: "12", to: "15", pesos: 3499, onSundays: true },
  { from: "15", to: "18", pesos: 3999, onSundays: false },
  { from: "18", to: "21", pesos: 4999, onSundays: false },
];

export function isQuickDeliveryOpen(): boolean {
  const hour = Number(argentineTime(now()).slice(11, 13));
  return hour >= 8 && hour < 20;
}

function comingWindows(isPickup: boolean): DeliveryWindow[] {
  const time = now().getTime();
  const days = Array.from({ length: DAYS_AHEAD }, (_, ahead) =>
    argentineTime(new Date(time + ahead * 24 * HOUR)).slice(0, 10),
  );
  return days
    .flatMap((day) =>
      HOURS.filter(({ onSundays }) => onSundays || new Date(day).getUTCDay() !== SUNDAY).map(
        ({ from, to, pesos }) => ({
          startDate: `${day}T${from}:00:00-03:00`,
          endDate: `${day}T${to}:00:00-03:00`,
          price: isPickup ? 0 : centsOf(pesos),
        }),
      ),
    )
    .filter(({ startDate }) => Date.parse(startDate) >= time + HOURS_TO_PREPARE * HOUR);
}

export function shippingOf(group: Group, place: DeliveryPlace): Shipping {
  if (group.type === "ELECTRO") return { windows: [], estimate: "3bd", from: 0 };
  if (group.type === "CUSTOM") return { windows: [], estimate: "5bd", from: centsOf(6999) };

  const isPickup = place.channel === "pickup-in-point";
  if (place.salesChannel === "IMMEDIATE") {
    return { windows: [], estimate: "1h", from: isPickup ? 0 : centsOf(2999) };
  }
  const windows = comingWindows(isPickup);
  return { windows, estimate: "1d", from: Math.min(...windows.map(({ price }) => price)) };
}

export function isSameWindow(one: DeliveryWindow, other?: DeliveryWindow): boolean {
  return (
    one.startDate === other?.startDate && one.endDate === other.endDate && one.price === other.price
  );
}
