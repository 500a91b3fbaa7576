import { geolocation } from "@/platform/position";
import type { Position } from "@/platform/position/types";

/** Where the phone is; null when it can't tell within the time, in milliseconds. */
export async function getUserLocation(timeout: number): Promise<Position | null> {
  const answer = await geolocation.read(timeout);
  return "code" in answer ? null : answer;
}
