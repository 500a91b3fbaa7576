import type { LatLng, Region } from "@/platform/map/types";

/** The Obelisk of Buenos Aires. */
export const DEFAULT_USER_LOCATION: LatLng = { latitude: -34.6037, longitude: -58.3816 };

export const DEFAULT_REGION: Region = {
  ...DEFAULT_USER_LOCATION,
  latitudeDelta: 0.0922,
  longitudeDelta: 0.0421,
};

/** A region about one kilometre wide around a place. */
export function closeUp({ latitude, longitude }: LatLng): Region {
  return { latitude, longitude, latitudeDelta: 0.01, longitudeDelta: 0.01 };
}

export function regionAround(places: [LatLng, ...LatLng[]]): Region {
  const [latitude, latitudeDelta] = middleAndSpan(places.map((place) => place.latitude));
  const [longitude, longitudeDelta] = middleAndSpan(places.map((place) => place.longitude));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}

function middleAndSpan(degrees: number[]) {
  const least = Math.min(...degrees);
  const most = Math.max(...degrees);
  return [(least + most) / 2, Math.max((most - least) * 1.5, 0.02)] as const;
}
