import type { LatLng } from "@/platform/map/types";
import { isCart, parseOrderForm } from "@/services/cart/parse";
import type {
  Address,
  AddressPage,
  AssignedStores,
  DeliveryAvailability,
  DeliverySetupAnswer,
  PickupPoint,
  PickupPointList,
  PostalAddress,
  PreviousStoresList,
  ShippingEstimate,
} from "@/services/delivery/types";
import {
  isRecord,
  numberOf,
  numberOrTextOf,
  recordOf,
  recordsOf,
  textOf,
  textsOf,
} from "@/services/http/read";

type Fields = Record<string, unknown>;

/** Undefined unless both coordinates are known; 0 counts as unknown. */
export function readPosition(latitudeValue: unknown, longitudeValue: unknown): LatLng | undefined {
  const latitude = numberOf(latitudeValue);
  const longitude = numberOf(longitudeValue);
  return latitude && longitude ? { latitude, longitude } : undefined;
}

function readPostalAddress(address: Fields): PostalAddress {
  const { latitude, longitude } = recordOf(address.geoCoordinates);
  return {
    street: textOf(address.street),
    number: textOf(address.number),
    complement: textOf(address.complement),
    neighborhood: textOf(address.neighborhood),
    city: textOf(address.city),
    state: textOf(address.state),
    postalCode: textOf(address.postalCode),
    country: textOf(address.country),
    receiverName: textOf(address.receiverName),
    geoCoordinates: readPosition(latitude, longitude),
  };
}

const givenText = (value: unknown) => (value == null ? undefined : textOf(value));

function readAddress(address: Fields): Address {
  const { closedNeighborhood: closed, gatedCommunityData: gated } = address;
  const postal = readPostalAddress(address);
  const { latitude, longitude } = recordOf(address.geoCoordinates);
  return {
    ...postal,
    neighborhood: givenText(address.neighborhood),
    state: givenText(address.state),
    geoCoordinates: postal.geoCoordinates && {
      latitude: numberOrTextOf(latitude),
      longitude: numberOrTextOf(longitude),
    },
    id: textOf(address.id),
    addressName: textOf(address.addressName),
    addressLabel: textOf(address.addressLabel),
    reference: givenText(address.reference),
    pickUpFriendlyName: textOf(address.pickUpFriendlyName),
    closedNeighborhood: isRecord(closed)
      ? {
          isClosedNeighborhood: closed.isClosedNeighborhood === true,
          streetAndNumber: textOf(closed.streetAndNumber),
          sector: givenText(closed.sector),
          floor: textOf(closed.floor),
          city: textOf(closed.city),
        }
      : undefined,
    gatedCommunityData: isRecord(gated)
      ? {
          gatedCommunityNeighborhood: textOf(gated.gatedCommunityNeighborhood),
          gatedCommunityStreet: textOf(gated.gatedCommunityStreet),
          gatedCommunityNumber: textOf(gated.gatedCommunityNumber),
        }
      : undefined,
  };
}

export function readAddressPage(body: unknown): AddressPage {
  const { addresses, pagination } = recordOf(body);
  const paging = recordOf(pagination);
  const [page = 1, size, totalResults = 0] = [paging.page, paging.size, paging.totalResults].map(
    numberOf,
  );
  return {
    addresses: recordsOf(addresses).map(readAddress),
    pagination: size ? { page, size, totalResults } : undefined,
  };
}

function readPickupPoint(point: Fields): PickupPoint {
  const address = recordOf(point.address);
  const { isDisposable } = address;
  return {
    id: numberOrTextOf(point.id),
    name: textOf(point.name),
    storeType: textOf(point.storeType),
    distanceInKm: numberOf(point.distanceInKm),
    isFood: Boolean(point.isFood),
    isElectro: Boolean(point.isElectro),
    pickupToday: Boolean(point.pickupToday),
    address: {
      ...readPostalAddress(address),
      addressId: textOf(address.addressId),
      isDisposable: typeof isDisposable === "boolean" ? isDisposable : textOf(isDisposable),
    },
  };
}

const readPickupPoints = (list: unknown) => recordsOf(list).map(readPickupPoint);

export function readPickupPointList(body: unknown): PickupPointList {
  const { FOOD, ELECTRO } = recordOf(recordOf(body).pickupPoints);
  return { pickupPoints: { FOOD: readPickupPoints(FOOD), ELECTRO: readPickupPoints(ELECTRO) } };
}

export function readPreviousStores(body: unknown): PreviousStoresList {
  return { pickupPoints: readPickupPoints(recordOf(body).pickupPoints) };
}

export function readAvailability(body: unknown): DeliveryAvailability {
  const { FOOD, ELECTRO } = recordOf(recordOf(body).availableServices);
  const read = (list: unknown) =>
    recordsOf(list).map(({ pickup, delivery, quickDelivery }) => ({
      pickup: Boolean(pickup),
      delivery: Boolean(delivery),
      quickDelivery: Boolean(quickDelivery),
    }));
  return { availableServices: { FOOD: read(FOOD), ELECTRO: read(ELECTRO) } };
}

export function readSetupAnswer(body: unknown): DeliverySetupAnswer {
  const { cartResponse } = recordOf(body);
  return isCart(cartResponse) ? { cartResponse: parseOrderForm(cartResponse) } : {};
}

/** Leaves out an option without a price, which would pass for a free option. */
export function readShippingEstimate(body: unknown): ShippingEstimate {
  const items = recordsOf(recordOf(body).items).map((item) => ({
    shippingOptions: recordsOf(item.shippingOptions).flatMap((option) => {
      const price = numberOf(option.price);
      return price === undefined ? [] : { id: textOf(option.id), name: textOf(option.name), price };
    }),
  }));
  return { items };
}

export function readAssignedStores(body: unknown): AssignedStores {
  return { numericStoresIdentifiers: textsOf(recordOf(body).numericStoresIdentifiers) };
}
