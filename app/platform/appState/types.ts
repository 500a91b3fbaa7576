export type AppStateName = "active" | "background" | "inactive";

export type AppState = {
  current(): AppStateName;
  /** Returns the function that removes the listener. */
  onChange(listener: (state: AppStateName) => void): () => void;
};
