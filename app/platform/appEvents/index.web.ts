import type { AppEvents } from "@/platform/appEvents/types";

export const appEvents: AppEvents = {
  initialise() {},
  async allowAdvertiserTracking() {},
};
