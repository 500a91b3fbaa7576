import { createSlice } from "@reduxjs/toolkit";
import { setterFor } from "@/store/setterFor";

export type Voucher = { title: string; source: string; expirationDate: string };

type RecommendationState = {
  isLoadingCode: boolean;
  hasErrorCode: boolean;
  vouchers: Voucher[];
  isLoadingVouchers: boolean;
  hasErrorVouchers: boolean;
  hasFetchedVoucher: boolean;
  hasFetchedCode: boolean;
  code: string | null;
};

const initialState: RecommendationState = {
  isLoadingCode: false,
  hasErrorCode: false,
  vouchers: [],
  isLoadingVouchers: false,
  hasErrorVouchers: false,
  hasFetchedVoucher: false,
  hasFetchedCode: false,
  code: null,
};

const setter = setterFor<RecommendationState>();

export const appRecommendationSlice = createSlice({
  name: "appRecommendation",
  initialState,
  reducers: {
    setLoadingCode: setter("isLoadingCode"),
    setErrorCode: setter("hasErrorCode"),
    setVouchers: setter("vouchers"),
    setLoadingVouchers: setter("isLoadingVouchers"),
    setErrorVouchers: setter("hasErrorVouchers"),
    setHasFetchedVoucher: setter("hasFetchedVoucher"),
    setHasfetchedCode: setter("hasFetchedCode"),
    setReferalCode: setter("code"),
    resetRecommendationState: () => initialState,
  },
});

export const {
  setLoadingCode,
  setErrorCode,
  setVouchers,
  setLoadingVouchers,
  setErrorVouchers,
  setHasFetchedVoucher,
  setHasfetchedCode,
  setReferalCode,
  resetRecommendationState,
} = appRecommendationSlice.actions;
