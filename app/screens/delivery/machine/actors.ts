import { AccessibilityInfo } from "react-native";
import { fromPromise } from "xstate";
import { Constants } from "@/config/constants/Constants";
import { setupRequest } from "@/screens/delivery/machine/setupRequest";
import type { GeolocationContext } from "@/screens/delivery/machine/types";
import { getAddressDisplayName } from "@/services/delivery/addressNames";
import { ADDRESS_TYPES, type AddressPage, DeliveryOption } from "@/services/delivery/types";
import { setSalesChannel } from "@/store/cart/cart";
import {
  deleteUserAddress,
  getUserAddresses,
  updateUserAddress,
} from "@/store/delivery/address.thunks";
import { PlaceError, type PlaceResult } from "@/store/delivery/changePlace";
import { fetchDeliveryOptionsAvailable } from "@/store/delivery/deliveryOptions.thunks";
import { setBranchSelected } from "@/store/delivery/geolocation";
import {
  setupDeliveryQuickCommerce,
  setupDeliveryScheduled,
} from "@/store/delivery/logistics.thunks";
import {
  fetchPreviousStoresPickupPoints,
  fetchQuickPickupPoints,
  fetchScheduledPickupPoints,
  postQuickPickupPoint,
  postScheduledPickupPoint,
} from "@/store/delivery/pickupPoints.thunks";
import { forgetEcommerceHomeProducts } from "@/store/shop/ecommerceHome.thunks";
import type { AppThunk } from "@/store/store";
import { translate } from "@/texts/translate";
import { save } from "@/utils/storage";
import { watchSession } from "@/utils/watchSession";

type Input = { input: GeolocationContext };

export const fetchPickupPointsActor = fromPromise(async ({ input }: Input) => {
  const search = isQuick(input) ? fetchQuickPickupPoints : fetchScheduledPickupPoints;
  return input.dispatch(search(...coordinatesOf(input)));
});

export const fetchDeliveryOptionsAvailableActor = fromPromise(async ({ input }: Input) => {
  const options = await input.dispatch(fetchDeliveryOptionsAvailable(...coordinatesOf(input)));
  if (!options) throw new Error("No delivery options");
  return options;
});

export const fetchGetUserLastAddressAndLastMarketsActor = fromPromise(
  async ({ input: { dispatch } }: Input) => ({
    addressesData: await dispatch(getUserAddresses(ADDRESS_TYPES.RESIDENTIAL)),
    pickupPointsData: await dispatch(fetchPreviousStoresPickupPoints()),
  }),
);

export const deleteAddressActor = fromPromise(
  async ({ input: { dispatch, addressId } }: Input & { input: { addressId: string } }) => {
    const read = await dispatch(changeBook(deleteUserAddress(addressId)));
    const book = read ?? dispatch(bookWithout(addressId));
    if (!book?.addresses.some(({ id }) => id === addressId)) {
      AccessibilityInfo.announceForAccessibility(translate("geolocation.addressDetails.deleted"));
    }
    return book;
  },
);

export const updateAddressActor = fromPromise(
  async ({ input: { dispatch, addressToUpdate: address } }: Input) => {
    if (!address) throw new Error("No address");
    const addresses = await dispatch(changeBook(updateUserAddress(address)));
    if (!addresses) throw new Error("Nobody knows whether it was changed");
    return addresses;
  },
);

export const setupDeliveryActor = fromPromise(async ({ input }: Input) => {
  const { addressToSave: address, dispatch } = input;
  if (!address) throw new Error("No address");
  const quick = isQuick(input);
  const setUp = quick ? setupDeliveryQuickCommerce : setupDeliveryScheduled;
  const name =
    getAddressDisplayName(address.addressLabel, address.street, address.number) ||
    address.receiverName ||
    address.pickUpFriendlyName ||
    "Domicilio";
  await dispatch(takePlace(quick, setUp(setupRequest(address)), name));
});

export const selectPickupPointsActor = fromPromise(async ({ input }: Input) => {
  const { selectedMarket: point, dispatch } = input;
  if (!point) throw new Error("No pickup point");
  const quick = isQuick(input);
  const post = quick ? postQuickPickupPoint : postScheduledPickupPoint;
  await dispatch(takePlace(quick, post(point), point.name));
});

function takePlace(
  quick: boolean,
  call: AppThunk<Promise<PlaceResult>>,
  name: string,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const hasLeft = watchSession();
    const earlierChannel = getState().cart.salesChannel;
    dispatch(setSalesChannel(quick ? "IMMEDIATE" : "SCHEDULED"));
    try {
      const result = await dispatch(call);
      if (result.kind !== "ok") throw new PlaceError("Not set up", result);
    } catch (error) {
      if (!hasLeft()) dispatch(setSalesChannel(earlierChannel));
      throw error;
    }
    if (hasLeft()) throw new Error("Logged out");

    // These lists are for the next visit to the delivery set-up, so nothing waits for them.
    dispatch(getUserAddresses(ADDRESS_TYPES.RESIDENTIAL));
    dispatch(fetchPreviousStoresPickupPoints());
    // The carousels of the shop's home show the prices and the stock of the earlier place.
    dispatch(forgetEcommerceHomeProducts());
    if (!name) return;
    dispatch(setBranchSelected({ name }));
    await save(Constants.ASYNC_STORAGE.BRANCH_SELECTED, name);
  };
}

/** Returns null if the address book can't be read after the change. */
function changeBook(change: AppThunk<Promise<unknown>>): AppThunk<Promise<AddressPage | null>> {
  return async (dispatch) => {
    const hasLeft = watchSession();
    await dispatch(change);
    if (hasLeft()) throw new Error("Logged out");
    const addresses = await dispatch(getUserAddresses(ADDRESS_TYPES.RESIDENTIAL));
    if (hasLeft()) throw new Error("Logged out");
    dispatch(fetchPreviousStoresPickupPoints());
    return addresses;
  };
}

/**
 * Throws if the address book in the state still has the address: the deletion was not confirmed.
 */
function bookWithout(id: string): AppThunk<AddressPage | null> {
  return (_, getState) => {
    const book = getState().address.lastResidentialAddresses;
    if (book?.addresses.some((address) => address.id === id)) throw new Error("Not deleted");
    return book;
  };
}

function isQuick({ deliveryOptionSelected }: GeolocationContext) {
  return deliveryOptionSelected === DeliveryOption.FastDelivery;
}

function coordinatesOf({ selectedAddress }: GeolocationContext) {
  const position = selectedAddress?.userLocation;
  if (!position) throw new Error("No coordinates");
  return [String(position.longitude), String(position.latitude)] as const;
}
