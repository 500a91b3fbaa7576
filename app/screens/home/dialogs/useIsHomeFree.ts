import { useContext, useEffect, useState } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useIsWatched } from "@/components/kit/useIsWatched";
import { useAppSelector } from "@/store/hooks";

const CALM_MS = 800;

/** Whether the home has been in sight for a moment with no dialog, sheet or walkthrough over it. */
export function useIsHomeFree(): boolean {
  const isWatched = useIsWatched();
  const isCovered = useContext(CoveredContext);
  const isBusy = useAppSelector(
    ({ auth, tutorial, ecommerce }) =>
      auth.isLoggingOut ||
      ecommerce.isVisible ||
      (auth.isAuth && (!auth.welcomeDone || tutorial.headerSwitch.toolTipVisible)),
  );
  const isClear = isWatched && !isCovered && !isBusy;
  const [hasWaited, setHasWaited] = useState(false);

  useEffect(() => {
    if (!isClear) return;
    const timer = setTimeout(() => setHasWaited(true), CALM_MS);
    return () => {
      clearTimeout(timer);
      setHasWaited(false);
    };
  }, [isClear]);

  return isClear && hasWaited;
}
