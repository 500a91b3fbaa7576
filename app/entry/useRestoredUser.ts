import { useEffect, useState } from "react";
import { loadScreens } from "@/navigation/laterScreens";
import { getFeatureFlags } from "@/store/core/featureFlags.thunks";
import { restoreUser } from "@/store/core/startUp.thunks";
import { store } from "@/store/store";

/** Brings the last user back before anything is drawn, so that nothing but the home has to be. */
export function useRestoredUser(): boolean {
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => {
    async function restore() {
      // Android may start the app's screens anew around a store that is still alive.
      const hasUser = store.getState().auth.isAuth || (await store.dispatch(restoreUser()));
      if (hasUser) {
        // Without either of them the home has nothing to show.
        loadScreens();
        store.dispatch(getFeatureFlags());
      }
      setIsRestored(true);
    }
    restore();
  }, []);

  return isRestored;
}
