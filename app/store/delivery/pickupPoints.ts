import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  scheduledPickupPoints: null,
  isLoadingScheduled: false,
  errorScheduled: null,
  fetchedScheduledPickupPoints: false,
  quickPickupPoints: null,
  isLoadingQuick: false,
  errorQuick: null,
  fetchedQuickPickupPoints: false,
  previousStoresPickupPoints: null,
  isLoadingPreviousStores: false,
  errorPreviousStores: null,
  fetchedPreviousStoresPickupPoints: false,
};

export const pickupPointsSlice = createSlice({
  name: "pickupPoints",
  initialState,
  reducers: { resetPickupPointsState: () => initialState },
});

export const { resetPickupPointsState } = pickupPointsSlice.actions;
