import type { Market } from "@/components/delivery/MarketCard";
import { formatOf } from "@/components/delivery/pickupFormats";
import { sanitizePostalCode, stateValidation } from "@/services/delivery/addressFields";
import type { ChosenPickupPoint, PickupPoint } from "@/services/delivery/types";

const food = {
  type: "geo-selection.tabs.supermercado.title",
  iconSrc: "marketplaceStore",
} as const;
const electro = { type: "geo-selection.tabs.hogar-electro.title", iconSrc: "electro" } as const;

export function transformPickupPointToMarket(point: PickupPoint): Market {
  const { street, number, city } = point.address;
  return {
    name: point.name,
    address: `${street} ${number}`,
    location: city,
    distance: point.distanceInKm === undefined ? "" : `${point.distanceInKm.toFixed(2)} km`,
    logoSrc: formatOf(point)?.logo,
    services: [...(point.isFood ? [food] : []), ...(point.isElectro ? [electro] : [])],
  };
}

/** In the list of earlier stores, a distance of 0 means that the distance is unknown. */
export function previousStoreToMarket(point: PickupPoint): Market {
  return {
    ...transformPickupPointToMarket({ ...point, distanceInKm: point.distanceInKm || undefined }),
    logoSrc: point.storeType === "PLAZON" ? "norvalePlazon" : "norvaleVecinal",
  };
}

/** An earlier store's postal code and province are sent back as the service gave them. */
export function chosenPreviousStore(point: PickupPoint, receiverName: string): ChosenPickupPoint {
  const { address } = point;
  return {
    id: point.id,
    name: point.name,
    addressType: "pickup",
    receiverName,
    addressId: address.addressId,
    isDisposable: address.isDisposable || "",
    postalCode: address.postalCode,
    city: address.city,
    state: address.state,
    country: address.country || "ARG",
    street: address.street,
    number: address.number,
    complement: address.complement,
    neighborhood: address.neighborhood || null,
    geoCoordinates: {
      longitude: String(address.geoCoordinates?.longitude ?? ""),
      latitude: String(address.geoCoordinates?.latitude ?? ""),
    },
  };
}

export function chosenOnMap(point: PickupPoint, receiverName: string): ChosenPickupPoint {
  return {
    ...chosenPreviousStore(point, receiverName),
    postalCode: sanitizePostalCode(point.address.postalCode),
    state: stateValidation(point.address.state),
    country: "ARG",
  };
}
