import type { SelectedPlace } from "@/services/delivery/places";
import type {
  Address,
  AddressPage,
  ChosenPickupPoint,
  DeliveryAvailability,
  DeliveryOption,
  PickupPoint,
  PickupPointList,
} from "@/services/delivery/types";
import type { AppDispatch } from "@/store/store";
import type { TextKey } from "@/texts/translate";

export type FastDeliveryOption = Extract<DeliveryOption, "homeDelivery" | "driveDelivery">;

/** An address from the address book or from the form. */
export type WrittenAddress = Partial<Address> &
  Pick<Address, "street" | "number" | "city" | "postalCode" | "country" | "receiverName"> & {
    floor?: string;
  };

export type AddressToSave = WrittenAddress & Required<Pick<Address, "geoCoordinates">>;

/** What the customer has chosen and the services have answered since the flow last started over. */
export type Progress = {
  deliveryOptionSelected: DeliveryOption | null;
  fastDeliveryOptionSelected: FastDeliveryOption | null;
  selectedAddress: SelectedPlace | null;
  selectedMarket: ChosenPickupPoint | null;
  addressToSave: AddressToSave | null;
  addressToUpdate: Address | null;
  /** The address form shows a saved address, which can be deleted there. */
  isEditingAddress: boolean;
  hasLastMarketData: boolean;
  lastmarketData: PickupPoint[];
  hasLastAddressData: boolean;
  lastAddressesData: AddressPage | null;
  pickupPoints: PickupPointList | null;
  availableDeliveryOptions: DeliveryAvailability | null;
  /** With `isRefused`, another try would fail again. */
  errorData: { title: TextKey; message: TextKey; isRefused?: boolean } | null;
  /** The flow was opened from the checkout and ends in the cart. */
  returnToCart: boolean;
};

export const noProgress: Progress = {
  deliveryOptionSelected: null,
  fastDeliveryOptionSelected: null,
  selectedAddress: null,
  selectedMarket: null,
  addressToSave: null,
  addressToUpdate: null,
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

export type GeolocationContext = Progress & { dispatch: AppDispatch };
