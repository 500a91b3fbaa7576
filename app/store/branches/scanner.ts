import { createSlice } from "@reduxjs/toolkit";
import type { ScannedProduct } from "@/services/branches/types";
import { setterFor } from "@/store/setterFor";

type ScannerState = { scannedProduct: ScannedProduct | null; isLoadingScanner: boolean };

const initialState: ScannerState = { scannedProduct: null, isLoadingScanner: false };

const set = setterFor<ScannerState>();

export const scannedProductSlice = createSlice({
  name: "scannedProduct",
  initialState,
  reducers: {
    setScannedProduct: set("scannedProduct"),
    setIsLoadingScanner: set("isLoadingScanner"),
  },
});

export const { setScannedProduct, setIsLoadingScanner } = scannedProductSlice.actions;
