import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  scannedList: [],
  pricedList: [],
  pricedListGlobalInfo: null,
  loading: false,
  error: false,
  errorKind: null,
  loadingBarcodes: [],
  scannerAddLoading: false,
  highlightedBarcode: null,
  loadingCoupons: false,
  coupons: [],
  pricedCoupons: [],
  isListSet: false,
  showToast: false,
  selectedBranch: null,
  detailPromotion: null,
  detailPromotionLoading: false,
};

export const pricedListSlice = createSlice({
  name: "pricedList",
  initialState,
  reducers: { resetPricedListState: () => initialState },
});

export const { resetPricedListState } = pricedListSlice.actions;
