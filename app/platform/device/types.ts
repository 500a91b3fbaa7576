export type PhoneOS = "android" | "ios";

export type Device = {
  /** The installed app's version, such as "1.0.28". */
  appVersion: string;
  /** 0 on phones without Android. */
  androidApiLevel: number;
  isDevelopmentBuild: boolean;
  /** The same at every start, for as long as the app is installed. */
  uniqueId(): Promise<string>;
};
