/** The payment steps stand in the root stack and in the online shop's. */
export type PaymentRoutes = {
  Payment: undefined;
  PaymentVerifying: { orderId: string };
  PaymentSuccess: { orderId: string; fromVerification?: boolean; fromTracking?: boolean };
};

export type CheckoutRoutes = PaymentRoutes & {
  DeliveryOrder: undefined;
};
