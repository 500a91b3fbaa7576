import { analytics } from "@/platform/analytics";
import type { EventParams } from "@/platform/analytics/types";
import { device } from "@/platform/device";

/** Logs a usage event; whether or not that works, `callback` is called afterwards. */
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
