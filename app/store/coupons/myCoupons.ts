import { createSlice } from "@reduxjs/toolkit";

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
  reducers: { resetMyCouponsState: () => initialState },
});

export const { resetMyCouponsState } = myCouponsSlice.actions;
