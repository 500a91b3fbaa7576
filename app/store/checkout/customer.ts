import { createSlice } from "@reduxjs/toolkit";

const initialState = {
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

export const customerSlice = createSlice({
  name: "customer",
  initialState,
  reducers: { clearCustomerData: () => initialState },
});

export const { clearCustomerData } = customerSlice.actions;
