import type { Rationale } from "@/platform/permission";
import { type TextKey, translate } from "@/texts/translate";

export function rationaleFor(title: TextKey, message: string): Rationale {
  return {
    title: translate(title),
    message,
    buttonNeutral: translate("chatBoxScreen.geolocation.requestPermissionsNeutral"),
    buttonNegative: translate("chatBoxScreen.geolocation.requestPermissionsNegative"),
    buttonPositive: translate("chatBoxScreen.geolocation.requestPermissionsPositive"),
  };
}
