import { TrackingApi } from "@/services/tracking/TrackingApi";
import { fill } from "@/store/fill";
import {
  setErrorTrackingOverview,
  setLoadingTrackingOverview,
  setTrackingOverview,
} from "@/store/tracking/tracking";

export const getTrackingOverview = () =>
  fill("trackingOverview", () => new TrackingApi().getTrackingOverview(), {
    loading: setLoadingTrackingOverview,
    loaded: ({ data }) => setTrackingOverview(data),
    failed: setErrorTrackingOverview,
  });
