import { createSlice } from "@reduxjs/toolkit";
import type { PaymentSuccessOrder } from "@/services/checkout/placedOrder";
import { setterFor } from "@/store/setterFor";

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

const set = setterFor<OrderState>();

export const orderSlice = createSlice({
  name: "order",
  initialState,
  reducers: {
    clearPaymentSuccessOrder: () => initialState,
    setPaymentSuccessOrderData: set("paymentSuccessOrderData"),
    setLoadingPaymentSuccessOrder: set("isLoadingPaymentSuccessOrder"),
    setErrorPaymentSuccessOrder: set("errorPaymentSuccessOrder"),
  },
});

export const {
  clearPaymentSuccessOrder,
  setPaymentSuccessOrderData,
  setLoadingPaymentSuccessOrder,
  setErrorPaymentSuccessOrder,
} = orderSlice.actions;

type WithOrder = { order: OrderState };

export const selectPaymentSuccessOrderData = ({ order }: WithOrder) =>
  order.paymentSuccessOrderData;
export const selectIsLoadingPaymentSuccessOrder = ({ order }: WithOrder) =>
  order.isLoadingPaymentSuccessOrder;
export const selectPaymentSuccessOrderError = ({ order }: WithOrder) =>
  order.errorPaymentSuccessOrder;
