import type { Analytics } from "@/platform/analytics/types";
import { testPage } from "@/platform/testPage";

export const analytics: Analytics = {
  async logEvent(name, params) {
    testPage.events.push({ name, params });
  },
};
