import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  checkoutPaymentLinkData: null,
  loadedCheckoutPaymentLink: false,
  errorCheckoutPaymentLink: false,
  loadingCheckoutPaymentLink: false,
};

export const ecommerceCheckoutSlice = createSlice({
  name: "checkout",
  initialState,
  reducers: { resetCheckoutState: () => initialState },
});

export const { resetCheckoutState } = ecommerceCheckoutSlice.actions;
