import type { Region } from "@/platform/map/types";
import { DEFAULT_VALUES } from "@/services/tracking/defaultValues";
import type { Position, ShippingData } from "@/services/tracking/types";

/**
 * The map spans this many times the distance between the pins, so that the pins and the overlays
 * fit.
 */
const MARGIN = 2.2;

export const isKnown = ({ latitude, longitude }: Position) => latitude !== 0 && longitude !== 0;

type MapCoordinates = { customerLocation: Position; storeLocation: Position & { name: string } };

export function parseMapCoordinates({
  address,
  pickupPoint: { name, geoCoordinates },
}: ShippingData): MapCoordinates | undefined {
  return (
    address && {
      customerLocation: address.geoCoordinates,
      storeLocation: { name: name || "Store", ...geoCoordinates },
    }
  );
}

export function calculateMapCenter(
  { customerLocation, storeLocation }: MapCoordinates,
  isPickup: boolean,
): Region | undefined {
  const { latitude, longitude } = storeLocation;
  if (isPickup && isKnown(storeLocation)) {
    const { PICKUP_LATITUDE_DELTA, PICKUP_LONGITUDE_DELTA } = DEFAULT_VALUES;
    return {
      latitude,
      longitude,
      latitudeDelta: PICKUP_LATITUDE_DELTA,
      longitudeDelta: PICKUP_LONGITUDE_DELTA,
    };
  }
  const [one, other = one] = [customerLocation, storeLocation].filter(isKnown);
  if (!one || !other) return undefined;
  const { LATITUDE_DELTA, LONGITUDE_DELTA } = DEFAULT_VALUES;
  return {
    latitude: (one.latitude + other.latitude) / 2,
    longitude: (one.longitude + other.longitude) / 2,
    latitudeDelta: Math.max(LATITUDE_DELTA, Math.abs(one.latitude - other.latitude) * MARGIN),
    longitudeDelta: Math.max(LONGITUDE_DELTA, Math.abs(one.longitude - other.longitude) * MARGIN),
  };
}
