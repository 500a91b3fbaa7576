type CrashReports = {
  switchOn(): Promise<void>;
  /** Adds a line to the next report. */
  log(line: string): void;
  recordError(error: Error): void;
  /** The user's id and attributes go with every later report. */
  setUser(id: string, attributes?: Record<string, string>): Promise<void>;
};

/** Returns null in a build without the service. */
export type ObtainCrashReports = () => CrashReports | null;
