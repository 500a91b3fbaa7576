import type { ObtainCrashReports } from "@/platform/crashReports/types";
import { testPage } from "@/platform/testPage";

export const crashReports: ObtainCrashReports = () => ({
  async switchOn() {},
  log(line) {
    testPage.crashLog.push(line);
  },
  recordError(error) {
    testPage.crashLog.push(`Recorded ${error}`);
  },
  async setUser(id) {
    testPage.crashLog.push(`User ${id}`);
  },
});
