type BrowserColors = { bar: string; controls: string };

/** The web browser that slides over the app. */
export type InAppBrowser = {
  isAvailable(): Promise<boolean>;
  close(): Promise<void>;
  open(address: string, colors: BrowserColors): Promise<void>;
};
