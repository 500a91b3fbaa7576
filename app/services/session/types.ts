export type EmailEntry = {
  email: string;
  isValidated: boolean;
  isEcommerce: boolean;
  firstName: string;
  lastName: string;
};

export type ShippingAddress = {
  addressId?: string;
  street?: string;
  number?: string;
  receiverName?: string;
  geoCoordinates?: { latitude?: number | string; longitude?: number | string };
};

export type RegionData = { shippingAddress?: ShippingAddress | null; pickupFriendlyName?: string };

/** The commerce middleware's answer to a login, stored whole. The app reads only these fields. */
export type EcommerceLogin = {
  sessionToken: string;
  customerProfile?: {
    userId?: string;
    norvaleEmployee?: boolean;
    document?: string;
    firstName?: string;
    lastName?: string;
    email?: string;
  };
  cart?: {
    regionCustomData?: RegionData;
    shippingAddresses?: ShippingAddress[];
  };
};

export type LoginProfile = {
  firstName?: string;
  lastName?: string;
  document?: string;
  phone?: string;
};
