import { createSlice, isAnyOf, type PayloadAction } from "@reduxjs/toolkit";
import type { PaymentLink } from "@/services/checkout/CheckoutApi";
import { clearSelectedSubCart } from "@/store/cart/cart";
import { editMade } from "@/store/cart/pendingEdits";
import { type Payment, type PaymentNews, paymentOf, withNews } from "@/store/checkout/payments";
import { setterFor } from "@/store/setterFor";

type CheckoutState = {
  /** The open payment page, and the sub-cart that it charges. */
  checkoutPaymentLinkData: (PaymentLink & { cartId: string }) | null;
  /** The cart may have changed since that page was asked for, which charges it as it was. */
  isPageOutdated: boolean;
  errorCheckoutPaymentLink: boolean;
  loadingCheckoutPaymentLink: boolean;
  /** Each new number loads the link's page afresh. */
  pageVisit: number;
  /** The page that a wallet took over, until it is loaded again. */
  handedOverPage: string | null;
  payments: Payment[];
};

const initialState: CheckoutState = {
  checkoutPaymentLinkData: null,
  isPageOutdated: false,
  errorCheckoutPaymentLink: false,
  loadingCheckoutPaymentLink: false,
  pageVisit: 0,
  handedOverPage: null,
  payments: [],
};

const set = setterFor<CheckoutState>();

function reloadPage(state: CheckoutState) {
  state.pageVisit += 1;
  state.handedOverPage = null;
}

export const checkoutSlice = createSlice({
  name: "checkout",
  initialState,
  reducers: {
    /** Only lets go of the payment page: what is known of the payments stays until the logout. */
    resetCheckoutState: ({ handedOverPage, payments }) => ({
      ...initialState,
      handedOverPage,
      payments,
    }),
    setCheckoutPaymentLinkData: set("checkoutPaymentLinkData"),
    setErrorCheckoutPaymentLink: set("errorCheckoutPaymentLink"),
    setLoadingCheckoutPaymentLink: set("loadingCheckoutPaymentLink"),
    reloadPaymentPage: reloadPage,
    setHandedOverPage: set("handedOverPage"),
    notePayment: {
      prepare: (news: PaymentNews) => ({ payload: news, meta: { now: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<PaymentNews, string, { now: number }>) {
        state.payments = withNews(state.payments, payload, meta.now);
      },
    },
    /** Loads the payment page anew: if the payment went through, it shows the order. */
    verificationLeft(state, { payload: orderId }: PayloadAction<string>) {
      const payment = paymentOf(state.payments, orderId);
      if (payment?.state === "checking") payment.state = "unverified";
      reloadPage(state);
    },
    paymentsRestored(state, { payload }: PayloadAction<Payment[]>) {
      // A link may have been faster than the storage.
      state.payments = state.payments.reduce(
        (payments, heard) => withNews(payments, heard, heard.changedAt),
        payload,
      );
    },
  },
  extraReducers: (builder) =>
    // Other screens may have opened over the payment page.
    builder.addMatcher(isAnyOf(editMade, clearSelectedSubCart), (state) => {
      state.isPageOutdated = true;
    }),
});

export const {
  resetCheckoutState,
  setCheckoutPaymentLinkData,
  setErrorCheckoutPaymentLink,
  setLoadingCheckoutPaymentLink,
  reloadPaymentPage,
  setHandedOverPage,
  notePayment,
  verificationLeft,
  paymentsRestored,
} = checkoutSlice.actions;

export const ecommerceSelector = (state: { ecommerceCheckout: CheckoutState }) =>
  state.ecommerceCheckout;
