import type { SelectedPlace } from "@/services/delivery/places";
import type {
  Address,
  AddressPage,
  ChosenPickupPoint,
  DeliveryAvailability,
  PickupPoint,
  PickupPointList,
  PostalAddress,
} from "@/services/delivery/types";
import type { AppDispatch } from "@/store/store";
import type { TextKey } from "@/texts/translate";

/** Each value is also the name of its flow's state. */
export const DeliveryOption = {
  DriveDelivery: "driveDelivery",
  HomeDelivery: "homeDelivery",
  FastDelivery: "fastDelivery",
  UserLocationDelivery: "userLocationDelivery",
} as const;

export type DeliveryOption = (typeof DeliveryOption)[keyof typeof DeliveryOption];

export type FastDeliveryOption = Extract<DeliveryOption, "homeDelivery" | "driveDelivery">;

/** An address of the address book, or the one that the form has made. */
export type AddressToSave = Omit<PostalAddress, "complement"> &
  Partial<Address> & { floor?: string };

/** What the customer has chosen and the services have answered since the flow last started over. */
export type Progress = {
  deliveryOptionSelected: DeliveryOption | null;
  fastDeliveryOptionSelected: FastDeliveryOption | null;
  selectedAddress: SelectedPlace | null;
  selectedMarket: ChosenPickupPoint | null;
  addressToSave: AddressToSave | null;
  /** The form shows a saved address. */
  isEditingAddress: boolean;
  hasLastMarketData: boolean;
  lastmarketData: PickupPoint[];
  hasLastAddressData: boolean;
  lastAddressesData: AddressPage | null;
  pickupPoints: PickupPointList | null;
  availableDeliveryOptions: DeliveryAvailability | null;
  errorData: { title: TextKey; message: TextKey } | null;
  /** The flow was opened from the checkout and ends in the cart. */
  returnToCart: boolean;
};

export const noProgress: Progress = {
  deliveryOptionSelected: null,
  fastDeliveryOptionSelected: null,
  selectedAddress: null,
  selectedMarket: null,
  addressToSave: null,
  isEditingAddress: false,
  hasLastMarketData: false,
  lastmarketData: [],
  hasLastAddressData: false,
  lastAddressesData: null,
  pickupPoints: null,
  availableDeliveryOptions: null,
  errorData: null,
  returnToCart: false,
};

/** The actors run their thunks through `dispatch`. */
export type GeolocationContext = Progress & { dispatch: AppDispatch };

type Sets<Type, Field extends keyof Progress> = { type: Type } & Pick<Progress, Field>;

export type GeolocationEvents =
  | { type: "DRIVE_DELIVERY" }
  | { type: "HOME_DELIVERY" }
  | { type: "FAST_DELIVERY" }
  | { type: "USER_LOCATION_DELIVERY" }
  | { type: "FETCH_LAST_ADDRESS" }
  | { type: "NEXT" }
  | { type: "BACK" }
  | { type: "RESET" }
  | { type: "GO_ADDRESS_SEARCH" }
  | { type: "GO_ADDRESS_DETAILS" }
  | { type: "GO_LAST_ADDRESS" }
  | { type: "GO_LAST_MARKET_SELECTED" }
  | { type: "GO_FAST_DELIVERY_DRIVE_ADDRESS_SEARCH" }
  | { type: "GO_FAST_DELIVERY_HOME_ADDRESS_SEARCH" }
  | { type: "GO_DELETE_ADDRESS"; addressId: string }
  | Sets<"SET_DELIVERY_OPTION_SELECTED", "deliveryOptionSelected">
  | Sets<"SET_FAST_DELIVERY_OPTION_SELECTED", "fastDeliveryOptionSelected">
  | Sets<"SET_SELECTED_ADDRESS", "selectedAddress">
  | Sets<"SET_SELECTED_MARKET", "selectedMarket">
  | Sets<"SET_ADDRESS_TO_SAVE", "addressToSave">
  | Sets<"SET_EDITING_ADDRESS", "isEditingAddress">
  | Sets<"SET_HAS_LAST_MARKET_DATA", "hasLastMarketData">
  | Sets<"SET_LAST_MARKET_DATA", "lastmarketData">
  | Sets<"SET_HAS_LAST_ADDRESS_DATA", "hasLastAddressData">
  | Sets<"SET_LAST_ADDRESSES_DATA", "lastAddressesData">
  | Sets<"SET_RETURN_TO_CART", "returnToCart">;
