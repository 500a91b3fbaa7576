import { createSlice } from "@reduxjs/toolkit";
import type { PaymentLink } from "@/services/checkout/CheckoutApi";
import { setterFor } from "@/store/setterFor";

type CheckoutState = {
  checkoutPaymentLinkData: PaymentLink | null;
  errorCheckoutPaymentLink: boolean;
  loadingCheckoutPaymentLink: boolean;
  /** Each new number loads the link's page afresh. */
  pageVisit: number;
  /** The payment pages have reported a payment that was refused or given up. */
  hasPaymentFailed: boolean;
  /** The order that the link's page has called placed. */
  placedOrderId: string | null;
  /** An order that may be paid, but which the shop has not confirmed. */
  unverifiedOrderId: string | null;
};

const initialState: CheckoutState = {
  checkoutPaymentLinkData: null,
  errorCheckoutPaymentLink: false,
  loadingCheckoutPaymentLink: false,
  pageVisit: 0,
  hasPaymentFailed: false,
  placedOrderId: null,
  unverifiedOrderId: null,
};

const set = setterFor<CheckoutState>();

export const ecommerceCheckoutSlice = createSlice({
  name: "checkout",
  initialState,
  reducers: {
    resetCheckoutState: () => initialState,
    /** A payment that is in doubt stays so: the next link may be for the same cart. */
    dropPaymentLink: ({ unverifiedOrderId }) => ({ ...initialState, unverifiedOrderId }),
    setCheckoutPaymentLinkData: set("checkoutPaymentLinkData"),
    setErrorCheckoutPaymentLink: set("errorCheckoutPaymentLink"),
    setLoadingCheckoutPaymentLink: set("loadingCheckoutPaymentLink"),
    reloadPaymentPage(state) {
      state.pageVisit += 1;
    },
    paymentFailed(state) {
      state.hasPaymentFailed = true;
      state.pageVisit += 1;
    },
    orderPlaced: set("placedOrderId"),
    verificationStarted: set("unverifiedOrderId"),
  },
});

export const {
  resetCheckoutState,
  dropPaymentLink,
  setCheckoutPaymentLinkData,
  setErrorCheckoutPaymentLink,
  setLoadingCheckoutPaymentLink,
  reloadPaymentPage,
  paymentFailed,
  orderPlaced,
  verificationStarted,
} = ecommerceCheckoutSlice.actions;
