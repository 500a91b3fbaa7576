import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { PickupPointList, PreviousStoresList } from "@/services/delivery/types";
import { setterFor } from "@/store/setterFor";

type PickupPointsState = {
  scheduledPickupPoints: PickupPointList | null;
  isLoadingScheduled: boolean;
  errorScheduled: string | null;
  fetchedScheduledPickupPoints: boolean;
  quickPickupPoints: PickupPointList | null;
  isLoadingQuick: boolean;
  errorQuick: string | null;
  fetchedQuickPickupPoints: boolean;
  previousStoresPickupPoints: PreviousStoresList | null;
  isLoadingPreviousStores: boolean;
  errorPreviousStores: string | null;
  fetchedPreviousStoresPickupPoints: boolean;
};

const initialState: PickupPointsState = {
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

const set = setterFor<PickupPointsState>();

export const pickupPointsSlice = createSlice({
  name: "pickupPoints",
  initialState,
  reducers: {
    setIsLoadingScheduled: set("isLoadingScheduled"),
    setScheduledPickupPoints(state, { payload }: PayloadAction<PickupPointList>) {
      state.scheduledPickupPoints = payload;
      state.fetchedScheduledPickupPoints = true;
      state.errorScheduled = null;
    },
    setErrorScheduled(state, { payload }: PayloadAction<string | null>) {
      state.errorScheduled = payload;
      state.isLoadingScheduled = false;
      state.fetchedScheduledPickupPoints = false;
    },
    clearScheduledPickupPoints(state) {
      state.scheduledPickupPoints = null;
      state.errorScheduled = null;
      state.fetchedScheduledPickupPoints = false;
      state.isLoadingScheduled = false;
    },

    setIsLoadingQuick: set("isLoadingQuick"),
    setQuickPickupPoints(state, { payload }: PayloadAction<PickupPointList>) {
      state.quickPickupPoints = payload;
      state.fetchedQuickPickupPoints = true;
      state.errorQuick = null;
    },
    setErrorQuick(state, { payload }: PayloadAction<string | null>) {
      state.errorQuick = payload;
      state.isLoadingQuick = false;
      state.fetchedQuickPickupPoints = false;
    },
    clearQuickPickupPoints(state) {
      state.quickPickupPoints = null;
      state.errorQuick = null;
      state.fetchedQuickPickupPoints = false;
      state.isLoadingQuick = false;
    },

    setIsLoadingPreviousStores: set("isLoadingPreviousStores"),
    setPreviousStoresPickupPoints(state, { payload }: PayloadAction<PreviousStoresList>) {
      state.previousStoresPickupPoints = payload;
      state.fetchedPreviousStoresPickupPoints = true;
      state.errorPreviousStores = null;
    },
    setErrorPreviousStores(state, { payload }: PayloadAction<string | null>) {
      state.errorPreviousStores = payload;
      state.isLoadingPreviousStores = false;
      state.fetchedPreviousStoresPickupPoints = false;
    },
    clearPreviousStoresPickupPoints(state) {
      state.previousStoresPickupPoints = null;
      state.errorPreviousStores = null;
      state.fetchedPreviousStoresPickupPoints = false;
      state.isLoadingPreviousStores = false;
    },

    resetPickupPointsState: () => initialState,
  },
});

export const {
  setIsLoadingScheduled,
  setScheduledPickupPoints,
  setErrorScheduled,
  clearScheduledPickupPoints,
  setIsLoadingQuick,
  setQuickPickupPoints,
  setErrorQuick,
  clearQuickPickupPoints,
  setIsLoadingPreviousStores,
  setPreviousStoresPickupPoints,
  setErrorPreviousStores,
  clearPreviousStoresPickupPoints,
  resetPickupPointsState,
} = pickupPointsSlice.actions;
