import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Recipient } from "@/services/customer/types";
import { setterFor } from "@/store/setterFor";

export type AuthorizedRecipient = Recipient & { id: string };

type CustomerState = {
  authorizedRecipients: AuthorizedRecipient[];
  authorizedRecipientsLoading: boolean;
  authorizedRecipientsError: string | null;
  createRecipientLoading: boolean;
  createRecipientError: string | null;
};

const initialState: CustomerState = {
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
  setAuthorizedRecipients,
  setAuthorizedRecipientsLoading,
  setAuthorizedRecipientsError,
  setCreateRecipientLoading,
  setCreateRecipientError,
  addAuthorizedRecipient,
} = customerSlice.actions;
