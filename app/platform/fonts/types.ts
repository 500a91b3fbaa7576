export type Fonts = {
  /** Must be called before the first render. */
  register(): void;
};
