import { isRecord, numberOf, recordOf, recordsOf, textOf } from "@/services/http/read";
import { DEFAULT_VALUES } from "@/services/tracking/defaultValues";
import type { Position, ShippingData, TrackingEntry } from "@/services/tracking/types";

/** Leaves out orders without an id, which can't be followed. */
export function readOverview(list: unknown[]): TrackingEntry[] {
  return recordsOf(list)
    .map(readEntry)
    .filter(({ order }) => order.orderId);
}

function readEntry(entry: Record<string, unknown>): TrackingEntry {
  const order = recordOf(entry.order);
  const packages = recordsOf(recordOf(order.packageAttachment).packages);
  return {
    trackingStatus: textOf(entry.trackingStatus),
    trackingType: "trackingType" in entry ? textOf(entry.trackingType) : undefined,
    trackingStatusMessage: textOf(entry.trackingStatusMessage),
    order: {
      orderId: textOf(order.orderId),
      creationDate: textOf(order.creationDate),
      lastChange: textOf(order.lastChange),
      totalItems: numberOf(order.totalItems) ?? 0,
      sellers: recordsOf(order.sellers).map(({ name }) => ({ name: textOf(name) })),
      packageAttachment: {
        packages: packages.map(({ trackingUrl }) => ({ trackingUrl: textOf(trackingUrl) })),
      },
      shippingData: readShipping(recordOf(order.shippingData)),
    },
  };
}

function readShipping(shipping: Record<string, unknown>): ShippingData {
  const { address } = shipping;
  const point = recordOf(shipping.pickupPoint);
  return {
    shippingEstimateDate: textOf(shipping.shippingEstimateDate),
    address: isRecord(address)
      ? {
          street: textOf(address.street),
          number: textOf(address.number),
          complement: textOf(address.complement),
          city: textOf(address.city),
          state: textOf(address.state),
          geoCoordinates: readPosition(address.geoCoordinates),
        }
      : undefined,
    pickupPoint: {
      address: textOf(point.address),
      name: textOf(point.name),
      geoCoordinates: readPosition(point.geoCoordinates),
    },
  };
}

function readPosition(value: unknown): Position {
  const { latitude, longitude } = recordOf(value);
  return { latitude: parseCoordinate(latitude), longitude: parseCoordinate(longitude) };
}

function parseCoordinate(value: unknown, fallback = DEFAULT_VALUES.LATITUDE): number {
  return numberOf(value) || fallback;
}
