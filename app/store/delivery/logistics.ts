import { createSlice } from "@reduxjs/toolkit";

const initialState = {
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

export const logisticsSlice = createSlice({
  name: "logistics",
  initialState,
  reducers: { resetLogisticsState: () => initialState },
});

export const { resetLogisticsState } = logisticsSlice.actions;
