/** Returns whether the press is handled. If not, the handler added before this one is called. */
export type BackHandler = () => boolean;

export type BackButton = {
  addHandler(handler: BackHandler): () => void;
  closeApp(): void;
  /** Only Android lets an app close itself. */
  canCloseApp: boolean;
};
