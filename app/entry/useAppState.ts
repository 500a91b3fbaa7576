import { useEffect, useState } from "react";
import { Constants } from "@/config/constants/Constants";
import { appState } from "@/platform/appState";
import { setLastConnection } from "@/services/user/account";
import { isUser } from "@/services/user/types";
import { load } from "@/utils/storage";

const { APP_STATES, ASYNC_STORAGE } = Constants;

/** Reports the user's visit whenever they leave the app. Gives the state at the first call. */
export function useAppState() {
  const [state] = useState(appState.current);

  useEffect(
    () =>
      appState.onChange(async (next) => {
        if (next !== APP_STATES.BACKGROUND_NEXT_STATE) return;
        const user = await load(ASYNC_STORAGE.USER_INFO);
        if (isUser(user)) setLastConnection(user.dni);
      }),
    [],
  );
  return state;
}
