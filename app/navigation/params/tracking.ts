export type TrackingRoutes = {
  Tracking: { orderId: string };
};
