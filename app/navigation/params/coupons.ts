export type CouponsRoutes = {
  SurpriseCameraScanner: undefined;
  CouponDetail: { couponDni: unknown };
  CouponDetailV: { couponDni: unknown };
  QRDetail: { couponDNI: unknown };
  QRDetailV: { couponDNI: unknown };
  AnimatedSplash: { couponDni: unknown };
  CouponSurpriseSuccessScreen: { couponDni: unknown };
  Savings: { previousScreen?: string } | undefined;
  SavingDetails: undefined;
};

export type CouponsTabs = {
  /** `couponId` is the coupon to scroll to. */
  MyCoupons: { couponId?: number; previousScreen?: string } | undefined;
};
