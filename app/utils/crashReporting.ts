import { crashReports } from "@/platform/crashReports";

export const ErrorType = { FATAL: "Fatal", HANDLED: "Handled" } as const;

type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];

export function initCrashReporting() {
  const service = crashReports();
  if (!service) {
    console.warn("[Crashlytics] Modulo nativo no disponible. Asegurate de hacer un rebuild.");
    return;
  }
  service.switchOn();
  service.log("Crashlytics inicializado correctamente");
}

export function reportCrash(error: Error, type: ErrorType = ErrorType.FATAL) {
  const service = crashReports();
  service?.log(`Error type: ${type}`);
  service?.recordError(error);
}

/** Neither `id` nor `attributes` may reveal who the user is. */
export async function setCrashUser(id: string, attributes?: Record<string, string>) {
  await crashReports()?.setUser(id, attributes);
}

export function crashLog(line: string) {
  crashReports()?.log(line);
}
