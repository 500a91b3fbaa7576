import { createSlice } from "@reduxjs/toolkit";

const initialState = { deliveryOptions: null, isLoading: false, error: null, fetched: false };

export const deliveryOptionsSlice = createSlice({
  name: "deliveryOptions",
  initialState,
  reducers: { clearDeliveryOptions: () => initialState },
});

export const { clearDeliveryOptions } = deliveryOptionsSlice.actions;
