import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { ScannedProduct } from "@/services/branches/types";

type ScannerState = { scannedProduct: ScannedProduct | null; isLoadingScanner: boolean };

const initialState: ScannerState = { scannedProduct: null, isLoadingScanner: false };

export const scannedProductSlice = createSlice({
  name: "scannedProduct",
  initialState,
  reducers: {
    setScannedProduct(state, { payload }: PayloadAction<ScannedProduct | null>) {
      state.scannedProduct = payload;
    },
    setIsLoadingScanner(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingScanner = payload;
    },
  },
});

export const { setScannedProduct, setIsLoadingScanner } = scannedProductSlice.actions;
