import { useContext } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useIsWatched } from "@/components/kit/useIsWatched";
import { useAppSelector } from "@/store/hooks";
import { useHasWaited } from "@/utils/useHasWaited";

const CALM_MS = 800;

/**
 * Whether a dialog may open by itself: the home must first have been in sight, undisturbed, for
 * `CALM_MS`.
 */
export function useIsHomeFree(): boolean {
  const isWatched = useIsWatched();
  const isCovered = useContext(CoveredContext);
  const isBusy = useAppSelector(
    ({ auth, tutorial, ecommerce }) =>
      auth.isLoggingOut ||
      ecommerce.isVisible ||
      (auth.isAuth && (!auth.welcomeDone || tutorial.headerSwitch.toolTipVisible)),
  );
  return useHasWaited(CALM_MS, isWatched && !isCovered && !isBusy);
}
