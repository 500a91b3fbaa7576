export type AppStateName = "active" | "background" | "inactive";

export type AppState = {
  current(): AppStateName;
  /** Gives the function that ends the listening. */
  onChange(listener: (state: AppStateName) => void): () => void;
};
