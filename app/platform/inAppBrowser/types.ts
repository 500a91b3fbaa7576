type BrowserColors = { bar: string; controls: string };

/** The phone's browser, shown on top of the app. */
export type InAppBrowser = {
  isAvailable(): Promise<boolean>;
  close(): Promise<void>;
  open(address: string, colors: BrowserColors): Promise<void>;
};
