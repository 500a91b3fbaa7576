export type PhoneOS = "android" | "ios";

export type Device = {
  appVersion: string;
  /** 0 on iPhones. */
  androidApiLevel: number;
  isDevelopmentBuild: boolean;
  /** The same at every start. */
  uniqueId(): Promise<string>;
};
