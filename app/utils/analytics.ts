import { analytics } from "@/platform/analytics";
import type { EventParams } from "@/platform/analytics/types";
import { device } from "@/platform/device";

/** Calls `callback` after the event, even if logging the event has failed. */
export function analyticsEvent(name: string, callback?: () => void): Promise<void> {
  return analyticsEventParams(name, {}, callback);
}

export async function analyticsEventParams(
  name: string,
  params: EventParams,
  callback?: () => void,
): Promise<void> {
  try {
    const device_id = await device.uniqueId();
    await analytics.logEvent(name, { ...params, device_id });
  } catch (error) {
    console.error("The event was not logged:", error);
  }
  callback?.();
}
