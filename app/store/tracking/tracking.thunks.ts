import { TrackingApi } from "@/services/tracking/TrackingApi";
import { newestOnly } from "@/store/lateAnswers";
import {
  clearErrorTrackingOverview,
  setErrorTrackingOverview,
  setLoadingTrackingOverview,
  setTrackingOverview,
} from "@/store/tracking/tracking";

/** Never rejects. A failure keeps the list that was there. */
export const getTrackingOverview = () =>
  newestOnly("trackingOverview", async (send) => {
    send(setLoadingTrackingOverview(true));
    send(clearErrorTrackingOverview());
    const result = await new TrackingApi().getTrackingOverview().catch(() => null);
    send(result?.kind === "ok" ? setTrackingOverview(result.data) : setErrorTrackingOverview(true));
  });
