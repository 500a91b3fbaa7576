export type PaymentRoutes = {
  Payment: undefined;
  /** `isRefused`: a link has reported that nothing was paid. */
  PaymentVerifying: { orderId: string; isRefused?: boolean };
  PaymentSuccess: { orderId: string; fromVerification?: boolean; fromTracking?: boolean };
};

export type CheckoutRoutes = PaymentRoutes & {
  DeliveryOrder: undefined;
};
