import type { CouponEntry } from "@/services/coupons/types";

/** A push message names only the route, so the parameters may be missing. */
export type CouponParams = { couponDni: CouponEntry } | undefined;
export type CouponCodeParams = { couponDNI: CouponEntry } | undefined;

export type CouponsRoutes = {
  SurpriseCameraScanner: undefined;
  CouponDetail: CouponParams;
  CouponDetailV: CouponParams;
  QRDetail: CouponCodeParams;
  QRDetailV: CouponCodeParams;
  AnimatedSplash: CouponParams;
  CouponSurpriseSuccessScreen: CouponParams;
  Savings: { previousScreen?: string } | undefined;
  SavingDetails: undefined;
};

export type CouponsTabs = {
  MyCoupons: { couponId?: number; previousScreen?: string } | undefined;
};
