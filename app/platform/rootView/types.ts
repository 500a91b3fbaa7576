export type RootView = {
  /** Draws a registered root component; phones do so by themselves. */
  draw(name: string): void;
};
