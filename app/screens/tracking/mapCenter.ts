import type { Region } from "@/platform/map/types";
import type { Position } from "@/services/tracking/types";

const LEAST_SPAN = 0.05;

/** Room around the two pins, for themselves and for what lies over the map's edges. */
const MARGIN = 2.2;

export const isKnown = ({ latitude, longitude }: Position) => latitude !== 0 && longitude !== 0;

/** The region that shows those of the two places that the order knows. */
export function calculateMapCenter(customer: Position, store: Position): Region | undefined {
  const [one, other = one] = [customer, store].filter(isKnown);
  if (!one || !other) return undefined;
  const span = (from: number, to: number) => Math.max(LEAST_SPAN, Math.abs(from - to) * MARGIN);
  return {
    latitude: (one.latitude + other.latitude) / 2,
    longitude: (one.longitude + other.longitude) / 2,
    latitudeDelta: span(one.latitude, other.latitude),
    longitudeDelta: span(one.longitude, other.longitude),
  };
}
