export type NativeSplash = {
  /** Keeps the phone's splash picture up until `hide`; to be called before the first drawing. */
  hold(): void;
  /** Takes it away at once, without fading. */
  hide(): void;
};
