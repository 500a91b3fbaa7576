import { useEffect, useState } from "react";
import { Constants } from "@/config/constants/Constants";
import { appState } from "@/platform/appState";
import { setLastConnection } from "@/services/user/account";
import { loadStoredUser } from "@/services/user/storedUser";

/** The returned state stays that of the first render. */
export function useAppState() {
  const [state] = useState(appState.current);

  useEffect(
    () =>
      appState.onChange(async (next) => {
        if (next !== Constants.APP_STATES.BACKGROUND_NEXT_STATE) return;
        const user = await loadStoredUser();
        if (user) setLastConnection(user.dni);
      }),
    [],
  );
  return state;
}
