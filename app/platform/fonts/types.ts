export type Fonts = {
  /** In browsers, registers the app's fonts by name. Must be called before the first render. */
  register(): void;
};
