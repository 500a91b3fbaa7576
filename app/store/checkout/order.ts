import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { PaymentSuccessOrder } from "@/services/checkout/placedOrder";

type OrderState = {
  paymentSuccessOrderData: PaymentSuccessOrder | null;
  isLoadingPaymentSuccessOrder: boolean;
  errorPaymentSuccessOrder: string | null;
};

const initialState: OrderState = {
  paymentSuccessOrderData: null,
  isLoadingPaymentSuccessOrder: false,
  errorPaymentSuccessOrder: null,
};

export const orderSlice = createSlice({
  name: "order",
  initialState,
  reducers: {
    clearPaymentSuccessOrder: () => initialState,
    setPaymentSuccessOrderData(state, { payload }: PayloadAction<PaymentSuccessOrder>) {
      state.paymentSuccessOrderData = payload;
    },
    setLoadingPaymentSuccessOrder(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingPaymentSuccessOrder = payload;
    },
    setErrorPaymentSuccessOrder(state, { payload }: PayloadAction<string>) {
      state.errorPaymentSuccessOrder = payload;
    },
  },
});

export const {
  clearPaymentSuccessOrder,
  setPaymentSuccessOrderData,
  setLoadingPaymentSuccessOrder,
  setErrorPaymentSuccessOrder,
} = orderSlice.actions;
