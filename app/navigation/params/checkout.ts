/** Both the root stack and the online shop's stack have these routes. */
export type PaymentRoutes = {
  Payment: undefined;
  /** `isRefused`: a link says that nothing was paid. The shop is asked once, to be sure. */
  PaymentVerifying: { orderId: string; isRefused?: boolean };
  PaymentSuccess: { orderId: string; fromVerification?: boolean; fromTracking?: boolean };
};

export type CheckoutRoutes = PaymentRoutes & {
  DeliveryOrder: undefined;
};
