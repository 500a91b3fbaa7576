export type AppStateName = "active" | "background" | "inactive";

export type AppState = {
  current(): AppStateName;
  onChange(listener: (state: AppStateName) => void): () => void;
};
