import { useEffect, useEffectEvent, useState } from "react";
import { timeouts } from "@/config/timeouts";
import { setLoadingNearbyBranches } from "@/store/branches/location";
import {
  getNearbyBranches,
  getUserLocationAction,
  requestGeolocationPermissionAction,
} from "@/store/branches/location.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

type Search = "running" | "refused" | "ended";

/** Finds the branch in which the user stands. A code that was just scanned there needs no search. */
export function useLocation(hasCode: boolean) {
  const dispatch = useAppDispatch();
  const { selectedBranch, loadingLocation, loadingNearbyBranches } = useAppSelector(
    (state) => state.location,
  );
  const [search, setSearch] = useState<Search>(hasCode && selectedBranch ? "ended" : "running");

  const locate = useEffectEvent(() => {
    if (search === "running") dispatch(getAndSaveLocation()).then(setSearch);
  });
  useEffect(() => locate(), []);

  return {
    selectedBranch,
    screenLoading: search === "running" || loadingLocation || loadingNearbyBranches,
    showPermissionDenied: search === "refused",
  };
}

function getAndSaveLocation(): AppThunk<Promise<Search>> {
  return async (dispatch) => {
    const session = sessionNumber();
    if (!(await dispatch(requestGeolocationPermissionAction())).granted) return "refused";
    const position = session === sessionNumber() && (await dispatch(getUserLocationAction()));
    if (!position || session !== sessionNumber()) return "ended";
    // Only the waiting ends here: an answer that comes later still sets the branch.
    await new Promise<void>((resolve) => {
      const timer = setTimeout(() => {
        dispatch(setLoadingNearbyBranches(false));
        resolve();
      }, timeouts.nearestBranch);
      dispatch(getNearbyBranches(position)).then(() => {
        clearTimeout(timer);
        resolve();
      });
    });
    return "ended";
  };
}
