import { type AppStateStatus, AppState as PhoneAppState } from "react-native";
import type { AppState, AppStateName } from "@/platform/appState/types";

function stateName(state: AppStateStatus): AppStateName {
  return state === "active" || state === "background" ? state : "inactive";
}

export const appState: AppState = {
  current: () => stateName(PhoneAppState.currentState),
  onChange(listener) {
    const subscription = PhoneAppState.addEventListener("change", (state) =>
      listener(stateName(state)),
    );
    return () => subscription.remove();
  },
};
