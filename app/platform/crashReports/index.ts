import {
  type Crashlytics,
  getCrashlytics,
  log,
  recordError,
  setAttributes,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from "@react-native-firebase/crashlytics";
import type { ObtainCrashReports } from "@/platform/crashReports/types";

function obtainService(): Crashlytics | null {
  try {
    return getCrashlytics();
  } catch {
    return null;
  }
}

export const crashReports: ObtainCrashReports = () => {
  const service = obtainService();
  if (!service) return null;
  return {
    async switchOn() {
      await setCrashlyticsCollectionEnabled(service, true);
    },
    log: (line) => log(service, line),
    recordError: (error) => recordError(service, error),
    async setUser(id, attributes) {
      await setUserId(service, id);
      if (attributes) await setAttributes(service, attributes);
    },
  };
};
