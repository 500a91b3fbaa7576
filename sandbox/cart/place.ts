import type { Address, Person } from "../data/people";
import { keptFor } from "../state";

export type SalesChannel = "SCHEDULED" | "IMMEDIATE";

export interface DeliveryPlace {
  channel: "delivery" | "pickup-in-point";
  salesChannel: SalesChannel;
  /** The home (`addressType` "residential") or the pickup point ("search"). */
  address: Address;
  pickupName?: string;
  /** A small store carries part of the groceries, and no electronics or goods of other sellers. */
  isSmallStore: boolean;
}

const chosen = keptFor(({ addresses: [address] }: Person): { place?: DeliveryPlace } => ({
  place: address && {
    channel: "delivery",
    salesChannel: "SCHEDULED",
    address,
    isSmallStore: false,
  },
}));

export function placeOf(person: Person): DeliveryPlace | undefined {
  return chosen(person).place;
}

/** The cart keeps its lines; those that can't be had at the new place become unavailable. */
export function setPlace(person: Person, place: DeliveryPlace | undefined) {
  chosen(person).place = place;
}
