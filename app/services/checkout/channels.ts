export const DELIVERY_CHANNELS = {
  DELIVERY: "delivery",
  PICKUP_IN_POINT: "pickup-in-point",
} as const;

export const SALES_CHANNELS = { SCHEDULED: "SCHEDULED", IMMEDIATE: "IMMEDIATE" } as const;
