import { Platform } from "react-native";

/** Tells screen readers whether a button is the chosen one: phones and browsers have a word each. */
export function chosenState(isChosen: boolean) {
  return Platform.OS === "web" ? { "aria-pressed": isChosen } : { "aria-selected": isChosen };
}
