type BrowserColors = { bar: string; controls: string };

export type InAppBrowser = {
  isAvailable(): Promise<boolean>;
  close(): Promise<void>;
  open(address: string, colors: BrowserColors): Promise<void>;
};
