import { createSlice } from "@reduxjs/toolkit";

const initialState = { scannedProduct: null, isLoadingScanner: false };

export const scannedProductSlice = createSlice({
  name: "scannedProduct",
  initialState,
  reducers: { resetScannedProductState: () => initialState },
});

export const { resetScannedProductState } = scannedProductSlice.actions;
