import type { DeliveryPlace, SalesChannel } from "../cart/place";
import { isQuickDeliveryOpen } from "../cart/windows";
import { type Store, stores } from "../data/stores";
import { refuse } from "../http";
import { distance, type LatLng, metreAt, toPoint } from "../map/geometry";

/** How far the services of a store reach, in kilometres. */
const REACH = {
  delivery: { SCHEDULED: 10, IMMEDIATE: 2.5 },
  pickup: { SCHEDULED: 12, IMMEDIATE: 5 },
};

export function kilometresBetween(one: LatLng, other: LatLng): number {
  return distance(toPoint(one), toPoint(other)) / metreAt(toPoint(one)) / 1000;
}

/** The nearest comes first. */
export function storesWithin(kilometres: number, position: LatLng): Store[] {
  const away = (store: Store) => kilometresBetween(position, store.position);
  return stores.filter((store) => away(store) <= kilometres).sort((a, b) => away(a) - away(b));
}

export const takesQuickOrders = (store: Store) => !store.isLarge && isQuickDeliveryOpen();

export function pickupStoresFor(position: LatLng, channel: SalesChannel): Store[] {
  const near = storesWithin(REACH.pickup[channel], position);
  return channel === "IMMEDIATE" ? near.filter(takesQuickOrders) : near;
}

export function storeFor(position: LatLng, channel: SalesChannel): Store | undefined {
  return storesWithin(REACH.delivery[channel], position).find((store) =>
    channel === "IMMEDIATE" ? takesQuickOrders(store) : store.isLarge,
  );
}

/** The store that prepares a place's orders, even while quick delivery is closed. */
export function storeOf({ channel, address, isSmallStore }: DeliveryPlace): Store {
  const near = storesWithin(Number.POSITIVE_INFINITY, address.geoCoordinates);
  const store = near.find(({ isLarge }) => channel !== "delivery" || isLarge !== isSmallStore);
  return store ?? refuse(500, "There are no stores");
}
