export type NativeSplash = {
  /** Keeps the phone's splash picture until `hide`. Must be called before the first render. */
  hold(): void;
  hide(): void;
};
