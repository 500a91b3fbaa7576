type CrashReports = {
  switchOn(): Promise<void>;
  log(line: string): void;
  recordError(error: Error): void;
  setUser(id: string, attributes?: Record<string, string>): Promise<void>;
};

/** Returns null in a build without the service. */
export type ObtainCrashReports = () => CrashReports | null;
