export type PhoneOS = "android" | "ios";

export type Device = {
  appVersion: string;
  /** 0 on phones without Android. */
  androidApiLevel: number;
  isDevelopmentBuild: boolean;
  /** The same at every start. */
  uniqueId(): Promise<string>;
};
