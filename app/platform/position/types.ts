import type { Permission } from "@/platform/permission";

/** In decimal degrees. */
export type Position = { latitude: number; longitude: number };

export type PositionFailure = { code: "TIMEOUT" | "UNAUTHORIZED" | "UNAVAILABLE"; message: string };

/** A position that is no older than this, in milliseconds, is as good as a new one. */
export const MAX_AGE = 10_000;

export type Geolocation = {
  permission: Permission;
  /** One read with high accuracy. Asks for the permission if the user was never asked for it. */
  read(timeout: number): Promise<Position | PositionFailure>;
};
