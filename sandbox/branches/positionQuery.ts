const degrees = { type: "string", pattern: "^-?\\d+(\\.\\d+)?(e-\\d+)?$" };

export const POSITION_QUERY = { latitude: degrees, longitude: degrees };

export type PositionQuery = { latitude: string; longitude: string };

export function positionOf({ latitude, longitude }: PositionQuery) {
  return { latitude: Number(latitude), longitude: Number(longitude) };
}
