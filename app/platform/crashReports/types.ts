type CrashReports = {
  switchOn(): Promise<void>;
  /** A line that goes with the next report. */
  log(line: string): void;
  recordError(error: Error): void;
  /** Goes with every later report. */
  setUser(id: string, attributes?: Record<string, string>): Promise<void>;
};

/** The service, or null in a build that lacks it. */
export type ObtainCrashReports = () => CrashReports | null;
