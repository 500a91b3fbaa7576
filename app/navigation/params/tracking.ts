export type TrackingRoutes = {
  /** A push message can only name the screen. */
  Tracking: { orderId: string } | undefined;
};
