import { createSlice } from "@reduxjs/toolkit";

const initialState = { subCartsData: null, loading: false, error: null };

export const subCartsSlice = createSlice({
  name: "subCarts",
  initialState,
  reducers: { clearSubCarts: () => initialState },
});

export const { clearSubCarts } = subCartsSlice.actions;
