type CrashReports = {
  switchOn(): Promise<void>;
  /** A line that goes with the next report. */
  log(line: string): void;
  recordError(error: Error): void;
};

/** The service, or null in a build that lacks it. */
export type ObtainCrashReports = () => CrashReports | null;
