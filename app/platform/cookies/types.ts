export type Cookies = {
  /** On phones, ends the logins to web sites that were made in the app's web views. */
  clear(): void;
};
