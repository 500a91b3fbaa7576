/** Answers true when it has dealt with the press; otherwise the next older handler is asked. */
export type BackHandler = () => boolean;

export type BackButton = {
  /** Gives the function that removes the handler again. */
  addHandler(handler: BackHandler): () => void;
  closeApp(): void;
  /** True only on Android. */
  canCloseApp: boolean;
};
