import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { AuthorizedRecipient } from "@/services/customer/types";
import type { EcommerceLogin } from "@/services/session/types";
import { setterFor } from "@/store/setterFor";

type CustomerState = {
  customerProfile: EcommerceLogin["customerProfile"] | null;
  cartData: EcommerceLogin["cart"] | null;
  sessionToken: string | null;
  loadedCustomerData: boolean;
  errorCustomerData: boolean;
  loadingCustomerData: boolean;
  authorizedRecipients: AuthorizedRecipient[];
  authorizedRecipientsLoading: boolean;
  authorizedRecipientsError: string | null;
  createRecipientLoading: boolean;
  createRecipientError: string | null;
};

const initialState: CustomerState = {
  customerProfile: null,
  cartData: null,
  sessionToken: null,
  loadedCustomerData: false,
  errorCustomerData: false,
  loadingCustomerData: false,
  authorizedRecipients: [],
  authorizedRecipientsLoading: false,
  authorizedRecipientsError: null,
  createRecipientLoading: false,
  createRecipientError: null,
};

const set = setterFor<CustomerState>();

export const customerSlice = createSlice({
  name: "customer",
  initialState,
  reducers: {
    setCustomerData(state, { payload }: PayloadAction<EcommerceLogin>) {
      state.customerProfile = payload.customerProfile ?? null;
      state.cartData = payload.cart ?? null;
      state.sessionToken = payload.sessionToken;
      state.loadedCustomerData = true;
      state.errorCustomerData = false;
      state.loadingCustomerData = false;
    },
    setErrorCustomerData(state, { payload }: PayloadAction<boolean>) {
      state.errorCustomerData = payload;
      state.loadingCustomerData = false;
    },
    setLoadingCustomerData: set("loadingCustomerData"),
    clearCustomerData: () => initialState,
    setAuthorizedRecipients(state, { payload }: PayloadAction<AuthorizedRecipient[]>) {
      state.authorizedRecipients = payload;
      state.authorizedRecipientsLoading = false;
      state.authorizedRecipientsError = null;
    },
    setAuthorizedRecipientsLoading: set("authorizedRecipientsLoading"),
    setAuthorizedRecipientsError(state, { payload }: PayloadAction<string>) {
      state.authorizedRecipientsError = payload;
      state.authorizedRecipientsLoading = false;
    },
    setCreateRecipientLoading: set("createRecipientLoading"),
    setCreateRecipientError(state, { payload }: PayloadAction<string | null>) {
      state.createRecipientError = payload;
      state.createRecipientLoading = false;
    },
    addAuthorizedRecipient(state, { payload }: PayloadAction<AuthorizedRecipient>) {
      state.authorizedRecipients.push(payload);
      state.createRecipientLoading = false;
      state.createRecipientError = null;
    },
  },
});

export const {
  setCustomerData,
  setErrorCustomerData,
  setLoadingCustomerData,
  clearCustomerData,
  setAuthorizedRecipients,
  setAuthorizedRecipientsLoading,
  setAuthorizedRecipientsError,
  setCreateRecipientLoading,
  setCreateRecipientError,
  addAuthorizedRecipient,
} = customerSlice.actions;
