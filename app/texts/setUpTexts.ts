import { I18nManager } from "react-native";

/** Keeps the layout from left to right, also on a phone set to Arabic or Hebrew. */
export function setUpTexts(): void {
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}
