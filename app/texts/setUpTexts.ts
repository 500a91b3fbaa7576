import { I18nManager } from "react-native";

export function setUpTexts(): void {
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}
