export type SecureRandom = {
  /** Makes `crypto.getRandomValues` and `crypto.randomUUID` available to all code. */
  makeAvailable(): void;
};
