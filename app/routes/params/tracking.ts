export type TrackingRoutes = {
  /** Undefined when a push message opens the screen: the message names no order. */
  Tracking: { orderId: string } | undefined;
};
