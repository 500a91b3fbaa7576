import { useEffect, useState } from "react";
import { loadScreens } from "@/navigation/laterScreens";
import { getFeatureFlags } from "@/store/core/featureFlags.thunks";
import { restoreUser } from "@/store/core/startUp.thunks";
import { store } from "@/store/store";
import { pause } from "@/utils/pause";

/** With the flags by then, the home comes whole, and not after a spinner. */
const QUICK_MS = 100;

let restored = Promise.resolve();

/** Brings the last user back, with what their home shows. */
export function restoreLastUser() {
  restored = restore();
}

async function restore() {
  // Android may start the app's screens anew around a store that is still alive.
  const hasUser = store.getState().auth.isAuth || (await store.dispatch(restoreUser()));
  if (!hasUser) return;
  const flags = store.dispatch(getFeatureFlags());
  await Promise.all([loadScreens(), Promise.race([flags, pause(QUICK_MS)])]);
}

/** Nothing is drawn before it, so that nothing but the home has to be. */
export function useRestoredUser(): boolean {
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => {
    restored.then(() => setIsRestored(true));
  }, []);

  return isRestored;
}
