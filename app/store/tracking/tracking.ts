import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { TrackingEntry } from "@/services/tracking/types";

type TrackingState = {
  trackingOverview: TrackingEntry[] | null;
  loadedTrackingOverview: boolean;
  errorTrackingOverview: boolean;
  loadingTrackingOverview: boolean;
};

const initialState: TrackingState = {
  trackingOverview: null,
  loadedTrackingOverview: false,
  errorTrackingOverview: false,
  loadingTrackingOverview: false,
};

export const trackingSlice = createSlice({
  name: "tracking",
  initialState,
  reducers: {
    setTrackingOverview: (_, { payload }: PayloadAction<TrackingEntry[]>) => ({
      ...initialState,
      trackingOverview: payload,
      loadedTrackingOverview: true,
    }),
    setErrorTrackingOverview(state, { payload }: PayloadAction<boolean>) {
      state.errorTrackingOverview = payload;
      state.loadingTrackingOverview = false;
    },
    setLoadingTrackingOverview(state, { payload }: PayloadAction<boolean>) {
      state.loadingTrackingOverview = payload;
    },
    clearErrorTrackingOverview(state) {
      state.errorTrackingOverview = false;
    },
    clearTrackingOverview: () => initialState,
  },
});

export const {
  setTrackingOverview,
  setErrorTrackingOverview,
  setLoadingTrackingOverview,
  clearErrorTrackingOverview,
  clearTrackingOverview,
} = trackingSlice.actions;

export const trackingSelector = ({ tracking }: { tracking: TrackingState }) => tracking;

export const selectTrackingCards = createSelector(
  (state: { tracking: TrackingState }) => state.tracking.trackingOverview,
  (overview) => (overview ?? []).filter(({ trackingType }) => trackingType !== undefined),
);
