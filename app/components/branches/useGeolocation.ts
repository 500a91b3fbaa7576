import { useState } from "react";
import { rationaleFor } from "@/components/branches/rationaleFor";
import { Constants } from "@/config/constants/Constants";
import { timeouts } from "@/config/timeouts";
import { showAlert } from "@/platform/alert";
import { openAppSettings } from "@/platform/appSettings";
import { geolocation } from "@/platform/position";
import type { Position } from "@/platform/position/types";
import { translate } from "@/texts/translate";

export function useGeolocation() {
  const [geolocationHasPermissions, setHasPermissions] = useState(false);

  async function requestGeolocationPermission(message: string) {
    const rationale = rationaleFor("chatBoxScreen.geolocation.requestPermissionsTitle", message);
    const answer = await geolocation.permission.request(rationale).catch(() => null);
    setHasPermissions(answer === "granted");
  }

  return {
    geolocationHasPermissions,
    requestGeolocationPermission,
    getCurrentPosition,
    promptToOpenSettings,
  };
}

/** If the user has refused the permission, this also offers to open the phone's settings. */
async function getCurrentPosition(): Promise<Position | null> {
  const answer = await geolocation.read(timeouts.position.onRequest);
  if (!("code" in answer)) return answer;
  console.warn("[Position]", answer.code, answer.message);
  if (answer.code === Constants.GEOLOCATION.ERROR_UNAUTHORIZED) promptToOpenSettings();
  return null;
}

function promptToOpenSettings() {
  showAlert({
    title: translate("chatBoxScreen.geolocation.promptTitle"),
    text: translate("chatBoxScreen.geolocation.promptDescription"),
    cancel: translate("chatBoxScreen.geolocation.promptCancel"),
    accept: translate("chatBoxScreen.geolocation.promptAccept"),
    onAccept: openAppSettings,
  });
}
