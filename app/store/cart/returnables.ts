import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  products: [],
  selections: {},
  isLoading: false,
  error: null,
  isSubmitting: false,
  hasUserConfirmed: false,
};

export const returnablesSlice = createSlice({
  name: "returnables",
  initialState,
  reducers: { resetReturnables: () => initialState },
});

export const { resetReturnables } = returnablesSlice.actions;
