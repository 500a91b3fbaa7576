/** A coordinate is 0 if the order lacks it. */
export type Position = { latitude: number; longitude: number };

export type TrackingAddress = {
  street: string;
  number: string;
  complement: string;
  city: string;
  state: string;
  geoCoordinates: Position;
};

/** Where the order is picked up, or the store that sends it. */
export type TrackingPickupPoint = { address: string; name: string; geoCoordinates: Position };

export type ShippingData = {
  shippingEstimateDate: string;
  address?: TrackingAddress;
  pickupPoint: TrackingPickupPoint;
};

export type TrackingEntry = {
  trackingStatus: string;
  trackingType?: string;
  trackingStatusMessage: string;
  order: {
    orderId: string;
    creationDate: string;
    lastChange: string;
    totalItems: number;
    sellers: { name: string }[];
    packageAttachment: { packages: { trackingUrl: string }[] };
    shippingData: ShippingData;
  };
};
