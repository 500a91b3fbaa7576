import { TrackingApi } from "@/services/tracking/TrackingApi";
import type { AppThunk } from "@/store/store";
import {
  clearErrorTrackingOverview,
  setErrorTrackingOverview,
  setLoadingTrackingOverview,
  setTrackingOverview,
} from "@/store/tracking/tracking";
import { sessionNumber } from "@/utils/sessionNumber";

/** Never rejects. A failure keeps the list that was there. */
export function getTrackingOverview(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setLoadingTrackingOverview(true));
    dispatch(clearErrorTrackingOverview());
    const result = await new TrackingApi().getTrackingOverview().catch(() => null);
    if (session !== sessionNumber()) return;
    dispatch(
      result?.kind === "ok" ? setTrackingOverview(result.data) : setErrorTrackingOverview(true),
    );
  };
}
