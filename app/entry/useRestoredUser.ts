import { useEffect, useState } from "react";
import { loadScreens } from "@/navigation/laterScreens";
import { getFeatureFlags } from "@/store/core/featureFlags.thunks";
import { restoreUser } from "@/store/core/startUp.thunks";
import { store } from "@/store/store";
import { pause } from "@/utils/pause";

/** The longest that the first screen waits for the flags. */
const QUICK_MS = 100;

let restored = Promise.resolve();

export function restoreLastUser() {
  restored = restore();
}

async function restore() {
  // When Android builds the screens anew, the store may still hold the signed-in user.
  const hasUser = store.getState().auth.isAuth || (await store.dispatch(restoreUser()));
  if (!hasUser) return;
  const flags = store.dispatch(getFeatureFlags());
  await Promise.all([loadScreens(), Promise.race([flags, pause(QUICK_MS)])]);
}

/**
 * While this is false, `App` draws nothing. Otherwise signed-in users would first see the welcome
 * screen.
 */
export function useRestoredUser(): boolean {
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => {
    restored.then(() => setIsRestored(true));
  }, []);

  return isRestored;
}
