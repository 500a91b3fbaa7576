import type { LatLng } from "@/platform/map/types";
import type { OrderForm } from "@/services/cart/types";

export const ADDRESS_TYPES = { RESIDENTIAL: "RESIDENTIAL", INVOICE: "INVOICE" } as const;

export type AddressType = keyof typeof ADDRESS_TYPES;

/** Each value is also the name of a state in `geolocationMachine`. */
export const DeliveryOption = {
  DriveDelivery: "driveDelivery",
  HomeDelivery: "homeDelivery",
  FastDelivery: "fastDelivery",
  UserLocationDelivery: "userLocationDelivery",
} as const;

export type DeliveryOption = (typeof DeliveryOption)[keyof typeof DeliveryOption];

/** The options of `Regionalizer`: 1 `pickup`, 2 `delivery`, 3 `quickCommerce`, 4 `tryAddress`. */
export type DeliveryOptionId = 1 | 2 | 3 | 4;

export type PostalAddress = {
  street: string;
  number: string;
  complement: string;
  neighborhood: string;
  city: string;
  state: string;
  postalCode: string;
  country: string;
  receiverName: string;
  /** Missing unless both coordinates are known. */
  geoCoordinates?: LatLng;
};

export type ClosedNeighborhood = {
  isClosedNeighborhood: boolean;
  streetAndNumber: string;
  sector?: string;
  floor: string;
  city: string;
};

export type GatedCommunityData = {
  gatedCommunityNeighborhood: string;
  gatedCommunityStreet: string;
  gatedCommunityNumber: string;
};

/** An entry of the customer's address book. `updateUserAddresses` sends the whole entry back. */
export type Address = Omit<PostalAddress, "neighborhood" | "state" | "geoCoordinates"> & {
  id: string;
  /** The service's own name for the address, often made by a machine. */
  addressName: string;
  addressLabel: string;
  neighborhood?: string;
  state?: string;
  reference?: string;
  pickUpFriendlyName: string;
  /** Numbers or texts, as the service sent them. Missing unless both coordinates are known. */
  geoCoordinates?: { latitude: number | string; longitude: number | string };
  closedNeighborhood?: ClosedNeighborhood;
  gatedCommunityData?: GatedCommunityData;
};

export type AddressPage = {
  addresses: Address[];
  pagination?: { page: number; size: number; totalResults: number };
};

export type PickupPoint = {
  id: string | number;
  name: string;
  /** "PLAZON", "VECINAL", "RAUDA" or "MAGNO", at times with only the first letter in capitals. */
  storeType: string;
  distanceInKm?: number;
  isFood: boolean;
  isElectro: boolean;
  pickupToday: boolean;
  address: PostalAddress & { addressId: string; isDisposable?: boolean | string };
};

export type PickupPointList = { pickupPoints: { FOOD: PickupPoint[]; ELECTRO: PickupPoint[] } };

export type PreviousStoresList = { pickupPoints: PickupPoint[] };

/** A pickup point as the app sends it back. */
export type ChosenPickupPoint = Omit<PostalAddress, "neighborhood" | "geoCoordinates"> & {
  id: string | number;
  name: string;
  addressType: "pickup";
  addressId: string;
  isDisposable: boolean | string;
  neighborhood: string | null;
  geoCoordinates: { longitude: string; latitude: string };
};

export type DeliveryServices = { pickup: boolean; delivery: boolean; quickDelivery: boolean };

export type DeliveryAvailability = {
  availableServices: { FOOD: DeliveryServices[]; ELECTRO: DeliveryServices[] };
};

export type DeliverySetupRequest = {
  shippingAddress: Omit<
    Address,
    | "id"
    | "addressName"
    | "addressLabel"
    | "pickUpFriendlyName"
    | "closedNeighborhood"
    | "gatedCommunityData"
  > & {
    addressType: "residential";
    pickUpFriendlyName?: string;
    addressId?: string;
    addressLabel?: string;
    isGatedCommunityData?: true;
    gatedCommunityData?: GatedCommunityData;
  };
};

/** `cartResponse` is the cart with the prices and the stock of the new place. */
export type DeliverySetupAnswer = { cartResponse?: OrderForm };

export type ShippingEstimateRequest = {
  postalCode: string;
  items: { quantity: string; skuId: string }[];
};

export type ShippingOption = { id: string; name: string; price: number };

export type ShippingEstimate = { items: { shippingOptions: ShippingOption[] }[] };

export type AssignedStores = { numericStoresIdentifiers: string[] };
