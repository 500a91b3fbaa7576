import { Platform } from "react-native";

/**
 * Tells screen readers whether a button is chosen. Phones and browsers need different attributes.
 */
export function chosenState(isChosen: boolean) {
  return Platform.OS === "web" ? { "aria-pressed": isChosen } : { "aria-selected": isChosen };
}
