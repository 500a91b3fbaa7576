export type SecureRandom = {
  /** Gives all code `crypto.getRandomValues` and `crypto.randomUUID`. */
  makeAvailable(): void;
};
