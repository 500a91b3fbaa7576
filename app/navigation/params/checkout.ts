/** The payment steps stand in the root stack and in the online shop's. */
export type PaymentRoutes = {
  Payment: undefined;
  /** `isRefused` when the payment pages have said so, which one look at the shop may correct. */
  PaymentVerifying: { orderId: string; isRefused?: boolean };
  PaymentSuccess: { orderId: string; fromVerification?: boolean; fromTracking?: boolean };
};

export type CheckoutRoutes = PaymentRoutes & {
  DeliveryOrder: undefined;
};
