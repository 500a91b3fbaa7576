import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { OrderForm } from "@/services/cart/types";
import { type CartState, initialState } from "@/store/cart/cartState";
import { followEdits, followLoading, followThunks } from "@/store/cart/extraReducers";
import { newestOf } from "@/store/cart/wholeCart";
import { setterFor } from "@/store/setterFor";

const setter = setterFor<CartState>();

export const cartSlice = createSlice({
  name: "cart",
  initialState,
  reducers: {
    resetCartState: () => initialState,
    setSelectedSubCart(state, { payload }: PayloadAction<OrderForm>) {
      state.selectedSubCart = newestOf(payload, state.knownCart);
      state.error = null;
    },
    clearSelectedSubCart(state) {
      state.selectedSubCart = null;
      state.subCartsData = null;
    },
    setError: setter("error"),
    clearError(state) {
      state.error = null;
    },
    setSalesChannel: setter("salesChannel"),
    setShowSplitCartToast: setter("showSplitCartToast"),
    setShowErrorToast: setter("showErrorToast"),
    setActiveCartContext(
      state,
      { payload }: PayloadAction<{ context: "parent" | "child"; cartId: string | null }>,
    ) {
      state.activeCartContext = payload.context;
      state.activeCartId = payload.cartId;
    },
    setIsAtParentCart: setter("isAtParentCart"),
    setReturningFromDeliveryChange: setter("isReturningFromDeliveryChange"),

    setCartCouponsLoading: setter("cartCouponsLoading"),
    setCartCouponsError: setter("cartCouponsError"),
    clearCartCouponsError(state) {
      state.cartCouponsError = null;
    },
    setReplacementPreferenceLoading: setter("replacementPreferenceLoading"),
    setReplacementPreferenceError: setter("replacementPreferenceError"),
    setInvoiceAddressData: setter("invoiceAddressData"),
    setInvoiceAddressLoading: setter("invoiceAddressLoading"),
    setInvoiceAddressError: setter("invoiceAddressError"),
    setSelectedDeliverySlot: setter("selectedDeliverySlot"),
    setDeliverySlotLoading: setter("deliverySlotLoading"),
    setDeliverySlotError: setter("deliverySlotError"),
    setAuthorizedRecipientData: setter("authorizedRecipientData"),
    setAuthorizedRecipientLoading: setter("authorizedRecipientLoading"),
    setAuthorizedRecipientError: setter("authorizedRecipientError"),
  },
  extraReducers(builder) {
    followEdits(builder);
    followThunks(builder);
    followLoading(builder);
  },
});

export const {
  resetCartState,
  setSelectedSubCart,
  clearSelectedSubCart,
  setError,
  clearError,
  setSalesChannel,
  setShowSplitCartToast,
  setShowErrorToast,
  setActiveCartContext,
  setIsAtParentCart,
  setReturningFromDeliveryChange,
  setCartCouponsLoading,
  setCartCouponsError,
  clearCartCouponsError,
  setReplacementPreferenceLoading,
  setReplacementPreferenceError,
  setInvoiceAddressData,
  setInvoiceAddressLoading,
  setInvoiceAddressError,
  setSelectedDeliverySlot,
  setDeliverySlotLoading,
  setDeliverySlotError,
  setAuthorizedRecipientData,
  setAuthorizedRecipientLoading,
  setAuthorizedRecipientError,
} = cartSlice.actions;
