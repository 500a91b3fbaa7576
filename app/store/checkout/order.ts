import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  paymentSuccessOrderData: null,
  isLoadingPaymentSuccessOrder: false,
  errorPaymentSuccessOrder: null,
};

export const orderSlice = createSlice({
  name: "order",
  initialState,
  reducers: { clearPaymentSuccessOrder: () => initialState },
});

export const { clearPaymentSuccessOrder } = orderSlice.actions;
