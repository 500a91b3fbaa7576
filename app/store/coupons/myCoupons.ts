import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const initialState = {
  myCoupons: [],
  loadedCoupons: false,
  errorCoupons: false,
  couponStepperStatus: true,
  loadingRedirection: false,
  couponCode: null,
  errorCode: false,
  homeCoupons: null,
  loadingHomeCoupons: false,
  errorHomeCoupons: false,
  scannedCouponId: null,
  surpriseCoupons: [],
  loadingSurpriseCoupons: false,
  errorSurpriseCoupons: null,
  isScanning: false,
  showSavedCouponToast: false,
  savedCouponStatus: null,
  isLoadingSubscribe: false,
  couponActivationError: null,
};

export const myCouponsSlice = createSlice({
  name: "myCoupons",
  initialState,
  reducers: {
    /** A link leads to the coupons: their screen loads them again before it shows any. */
    setLoadingRedirection(state, { payload }: PayloadAction<boolean>) {
      state.loadingRedirection = payload;
    },
    resetMyCouponsState: () => initialState,
  },
});

export const { setLoadingRedirection, resetMyCouponsState } = myCouponsSlice.actions;
