import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { DeliverySetupAnswer, ShippingEstimate } from "@/services/delivery/types";
import { setterFor } from "@/store/setterFor";

type LogisticsState = {
  deliverySetup: DeliverySetupAnswer | null;
  loadedDeliverySetup: boolean;
  errorDeliverySetup: boolean;
  loadingDeliverySetup: boolean;
  quickDeliverySetup: DeliverySetupAnswer | null;
  loadedQuickDeliverySetup: boolean;
  errorQuickDeliverySetup: boolean;
  loadingQuickDeliverySetup: boolean;
  shippingEstimate: ShippingEstimate | null;
  loadedShippingEstimate: boolean;
  errorShippingEstimate: boolean;
  loadingShippingEstimate: boolean;
};

const initialState: LogisticsState = {
  deliverySetup: null,
  loadedDeliverySetup: false,
  errorDeliverySetup: false,
  loadingDeliverySetup: false,
  quickDeliverySetup: null,
  loadedQuickDeliverySetup: false,
  errorQuickDeliverySetup: false,
  loadingQuickDeliverySetup: false,
  shippingEstimate: null,
  loadedShippingEstimate: false,
  errorShippingEstimate: false,
  loadingShippingEstimate: false,
};

const set = setterFor<LogisticsState>();

export const logisticsSlice = createSlice({
  name: "logistics",
  initialState,
  reducers: {
    setLoadingDeliverySetup: set("loadingDeliverySetup"),
    setDeliverySetup(state, { payload }: PayloadAction<DeliverySetupAnswer>) {
      state.deliverySetup = payload;
      state.loadedDeliverySetup = true;
      state.errorDeliverySetup = false;
      state.loadingDeliverySetup = false;
    },
    setErrorDeliverySetup(state, { payload }: PayloadAction<boolean>) {
      state.errorDeliverySetup = payload;
      state.loadingDeliverySetup = false;
    },

    setLoadingQuickDeliverySetup: set("loadingQuickDeliverySetup"),
    setQuickDeliverySetup(state, { payload }: PayloadAction<DeliverySetupAnswer>) {
      state.quickDeliverySetup = payload;
      state.loadedQuickDeliverySetup = true;
      state.errorQuickDeliverySetup = false;
      state.loadingQuickDeliverySetup = false;
    },
    setErrorQuickDeliverySetup(state, { payload }: PayloadAction<boolean>) {
      state.errorQuickDeliverySetup = payload;
      state.loadingQuickDeliverySetup = false;
    },
    clearDeliverySetup(state) {
      state.deliverySetup = null;
      state.loadedDeliverySetup = false;
      state.errorDeliverySetup = false;
      state.loadingDeliverySetup = false;
      state.quickDeliverySetup = null;
      state.loadedQuickDeliverySetup = false;
      state.errorQuickDeliverySetup = false;
      state.loadingQuickDeliverySetup = false;
    },

    setLoadingShippingEstimate: set("loadingShippingEstimate"),
    setShippingEstimate(state, { payload }: PayloadAction<ShippingEstimate>) {
      state.shippingEstimate = payload;
      state.loadedShippingEstimate = true;
      state.errorShippingEstimate = false;
      state.loadingShippingEstimate = false;
    },
    setErrorShippingEstimate(state, { payload }: PayloadAction<boolean>) {
      state.errorShippingEstimate = payload;
      state.loadingShippingEstimate = false;
    },

    clearShippingEstimate(state) {
      state.shippingEstimate = null;
      state.loadedShippingEstimate = false;
      state.errorShippingEstimate = false;
      state.loadingShippingEstimate = false;
    },

    resetLogisticsState: () => initialState,
  },
});

export const {
  setLoadingDeliverySetup,
  setDeliverySetup,
  setErrorDeliverySetup,
  setLoadingQuickDeliverySetup,
  setQuickDeliverySetup,
  setErrorQuickDeliverySetup,
  clearDeliverySetup,
  setLoadingShippingEstimate,
  setShippingEstimate,
  setErrorShippingEstimate,
  clearShippingEstimate,
  resetLogisticsState,
} = logisticsSlice.actions;
