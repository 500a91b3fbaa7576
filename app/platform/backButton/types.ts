/** Returns true when it has handled the press. Otherwise the handler added before it is called. */
export type BackHandler = () => boolean;

export type BackButton = {
  /** Returns the function that removes the handler. */
  addHandler(handler: BackHandler): () => void;
  closeApp(): void;
  /** True only on Android. */
  canCloseApp: boolean;
};
