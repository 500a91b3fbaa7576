import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  ecommerceHome: null,
  loadedEcommerceHome: false,
  errorEcommerceHome: false,
  loadingEcommerceHome: false,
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
  reducers: { resetEcommerceHomeState: () => initialState },
});

export const { resetEcommerceHomeState } = ecommerceHomeSlice.actions;
