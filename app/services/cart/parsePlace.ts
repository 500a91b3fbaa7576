import type { CartAddress, DeliveryWindow, OrderForm } from "@/services/cart/types";
import {
  isRecord,
  numberOf,
  numberOrTextOf,
  recordOf,
  recordsOf,
  textOf,
} from "@/services/http/read";

const ADDRESS_TEXTS = [
  "addressId",
  "addressName",
  "addressType",
  "street",
  "number",
  "city",
  "state",
  "postalCode",
  "country",
  "neighborhood",
  "complement",
  "reference",
  "receiverName",
] as const;

export function parseAddress(address: Record<string, unknown>): CartAddress {
  const texts = ADDRESS_TEXTS.map((name) => [name, textOf(address[name]) || undefined]);
  const point = address.geoCoordinates;
  return {
    ...address,
    ...Object.fromEntries(texts),
    geoCoordinates: isRecord(point)
      ? { latitude: numberOrTextOf(point.latitude), longitude: numberOrTextOf(point.longitude) }
      : undefined,
  };
}

export const parseAddresses = (list: unknown) => recordsOf(list).map(parseAddress);

export function parseRegion(value: unknown): OrderForm["regionCustomData"] {
  if (!isRecord(value)) return null;
  return {
    ...value,
    shippingAddress: isRecord(value.shippingAddress) ? parseAddress(value.shippingAddress) : null,
    pickupFriendlyName: textOf(value.pickupFriendlyName) || undefined,
    addedAddresses: parseAddresses(value.addedAddresses),
  };
}

export function parseShippingData(value: unknown): OrderForm["shippingData"] {
  const data = recordOf(value);
  return {
    ...data,
    availableAddresses: parseAddresses(data.availableAddresses),
    logisticsInfo: recordsOf(data.logisticsInfo).map((info) => ({
      ...info,
      slas: recordsOf(info.slas).map((sla) => ({
        ...sla,
        availableDeliveryWindows: recordsOf(sla.availableDeliveryWindows).flatMap(parseWindow),
        shippingEstimate: textOf(sla.shippingEstimate),
      })),
    })),
  };
}

function parseWindow({ startDate, endDate, price }: Record<string, unknown>): DeliveryWindow[] {
  return isTime(startDate) && isTime(endDate)
    ? [{ startDate, endDate, price: numberOf(price) ?? 0 }]
    : [];
}

const isTime = (value: unknown): value is string =>
  typeof value === "string" && !Number.isNaN(Date.parse(value));
