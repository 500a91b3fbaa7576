import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  trackingOverview: null,
  loadedTrackingOverview: false,
  errorTrackingOverview: false,
  loadingTrackingOverview: false,
};

export const trackingSlice = createSlice({
  name: "tracking",
  initialState,
  reducers: { clearTrackingOverview: () => initialState },
});

export const { clearTrackingOverview } = trackingSlice.actions;
