import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Problem } from "@/services/http/problems";
import type { BankPromotion, HomeContent, HomeProducts } from "@/services/shop/types";

/** A reload that fails keeps what was loaded, beside its error flag. */
type EcommerceHomeState = {
  ecommerceHome: HomeContent | null;
  loadedEcommerceHome: boolean;
  errorEcommerceHome: boolean;
  loadingEcommerceHome: boolean;
  /** The last load of the content failed because the shop no longer knows the customer's session. */
  isSessionRefused: boolean;
  ecommerceHomeProducts: HomeProducts | null;
  loadedEcommerceHomeProducts: boolean;
  errorEcommerceHomeProducts: boolean;
  loadingEcommerceHomeProducts: boolean;
  bankPromotions: BankPromotion[];
  loadedBankPromotions: boolean;
  errorBankPromotions: boolean;
  loadingBankPromotions: boolean;
};

const initialState: EcommerceHomeState = {
  ecommerceHome: null,
  loadedEcommerceHome: false,
  errorEcommerceHome: false,
  loadingEcommerceHome: false,
  isSessionRefused: false,
  ecommerceHomeProducts: null,
  loadedEcommerceHomeProducts: false,
  errorEcommerceHomeProducts: false,
  loadingEcommerceHomeProducts: false,
  bankPromotions: [],
  loadedBankPromotions: false,
  errorBankPromotions: false,
  loadingBankPromotions: false,
};

export const ecommerceHomeSlice = createSlice({
  name: "ecommerceHome",
  initialState,
  reducers: {
    setLoadingEcommerceHome(state) {
      state.loadingEcommerceHome = true;
      state.isSessionRefused = false;
      state.errorEcommerceHome = false;
    },
    setEcommerceHome(state, { payload }: PayloadAction<HomeContent>) {
      state.ecommerceHome = payload;
      state.loadedEcommerceHome = true;
      state.errorEcommerceHome = false;
      state.loadingEcommerceHome = false;
    },
    setErrorEcommerceHome(state, { payload }: PayloadAction<Problem["kind"] | undefined>) {
      state.isSessionRefused = payload === "forbidden";
      state.errorEcommerceHome = true;
      state.loadingEcommerceHome = false;
    },
    setLoadingEcommerceHomeProducts(state) {
      state.loadingEcommerceHomeProducts = true;
      state.errorEcommerceHomeProducts = false;
    },
    setEcommerceHomeProducts(state, { payload }: PayloadAction<HomeProducts>) {
      state.ecommerceHomeProducts = payload;
      state.loadedEcommerceHomeProducts = true;
      state.errorEcommerceHomeProducts = false;
      state.loadingEcommerceHomeProducts = false;
    },
    setErrorEcommerceHomeProducts(state) {
      state.errorEcommerceHomeProducts = true;
      state.loadingEcommerceHomeProducts = false;
    },
    setLoadingBankPromotions(state) {
      state.loadingBankPromotions = true;
      state.errorBankPromotions = false;
    },
    setBankPromotions(state, { payload }: PayloadAction<BankPromotion[]>) {
      state.bankPromotions = payload;
      state.loadedBankPromotions = true;
      state.errorBankPromotions = false;
      state.loadingBankPromotions = false;
    },
    setErrorBankPromotions(state) {
      state.errorBankPromotions = true;
      state.loadingBankPromotions = false;
    },
    clearEcommerceHomeProducts(state) {
      state.ecommerceHomeProducts = null;
      state.loadedEcommerceHomeProducts = false;
      state.errorEcommerceHomeProducts = false;
      state.loadingEcommerceHomeProducts = false;
    },
  },
});

export const {
  setLoadingEcommerceHome,
  setEcommerceHome,
  setErrorEcommerceHome,
  setLoadingEcommerceHomeProducts,
  setEcommerceHomeProducts,
  setErrorEcommerceHomeProducts,
  setLoadingBankPromotions,
  setBankPromotions,
  setErrorBankPromotions,
  clearEcommerceHomeProducts,
} = ecommerceHomeSlice.actions;
