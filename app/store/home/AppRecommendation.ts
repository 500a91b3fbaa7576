import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  isLoadingCode: false,
  hasErrorCode: false,
  vouchers: [],
  isLoadingVouchers: false,
  hasErrorVouchers: false,
  hasFetchedVoucher: false,
  hasFetchedCode: false,
  code: null,
};

export const appRecommendationSlice = createSlice({
  name: "appRecommendation",
  initialState,
  reducers: { resetRecommendationState: () => initialState },
});

export const { resetRecommendationState } = appRecommendationSlice.actions;
