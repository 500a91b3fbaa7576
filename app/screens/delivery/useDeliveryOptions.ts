import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { navigate } from "@/navigation/ref";
import { optionEntries } from "@/screens/delivery/optionEntries";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { ADDRESS_TYPES } from "@/services/delivery/types";
import { setReturningFromDeliveryChange } from "@/store/cart/cart";
import { selectResidentialAddresses } from "@/store/delivery/address";
import { getUserAddresses } from "@/store/delivery/address.thunks";
import { setInterruptedOption } from "@/store/delivery/geolocation";
import { fetchPreviousStoresPickupPoints } from "@/store/delivery/pickupPoints.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getEcommerceLogin } from "@/store/session/ecommerceLogin.thunks";
import { enterOnlineShop } from "@/store/session/shopEntry.thunks";

const FLOWS = {
  driveDelivery: { start: "DRIVE_DELIVERY", needsAddresses: false, needsStores: true },
  homeDelivery: { start: "HOME_DELIVERY", needsAddresses: true, needsStores: false },
  fastDelivery: { start: "FAST_DELIVERY", needsAddresses: true, needsStores: true },
  userLocationDelivery: {
    start: "USER_LOCATION_DELIVERY",
    needsAddresses: true,
    needsStores: false,
  },
} as const;

export function useDeliveryOptions(returnToCart: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { send } = useGeolocationMachine();
  const shopEmail = useAppSelector((state) => state.user.user?.emailEcommerce);
  const { addresses, stores, isLoadingAddresses, isLoadingStores } = useEarlierChoices(shopEmail);
  const regionalizer = useAppSelector((state) => state.ecommerceHome.ecommerceHome?.regionalizer);
  const interrupted = useAppSelector((state) => state.geolocation.interruptedOption);
  const [pressed, select] = useState(interrupted);
  const [isPending, setIsPending] = useState(false);

  const { main, trial } = optionEntries(regionalizer);
  // The shop's home may come late and switch off what was chosen.
  const selected = main.find(({ id, disabled }) => id === pressed && !disabled)?.id;
  const flow = selected && FLOWS[selected];
  const isRequiredDataLoading =
    (flow?.needsAddresses && isLoadingAddresses) || (flow?.needsStores && isLoadingStores);

  const startOver = useEffectEvent(() => {
    send({ type: "RESET" }, { type: "SET_RETURN_TO_CART", returnToCart });
    if (returnToCart) dispatch(setReturningFromDeliveryChange(true));
    if (!interrupted || !shopEmail) return;
    dispatch(setInterruptedOption(null));
    setIsPending(true);
  });
  useEffect(() => {
    if (isFocused) startOver();
  }, [isFocused]);

  const advance = useEffectEvent(() => {
    setIsPending(false);
    if (!selected) return;
    send(
      { type: "SET_HAS_LAST_ADDRESS_DATA", hasLastAddressData: addresses.length > 0 },
      { type: "SET_HAS_LAST_MARKET_DATA", hasLastMarketData: stores.length > 0 },
      { type: "SET_LAST_MARKET_DATA", lastmarketData: stores },
      { type: "SET_LAST_ADDRESSES_DATA", lastAddressesData: { addresses } },
      { type: "SET_DELIVERY_OPTION_SELECTED", deliveryOptionSelected: selected },
      { type: FLOWS[selected].start },
    );
  });
  useEffect(() => {
    if (isPending && !isRequiredDataLoading) advance();
  }, [isPending, isRequiredDataLoading]);

  /** The first sign-in leads here before there is a login to the shop, without which no place can be set. */
  function askForShopEmail() {
    dispatch(setInterruptedOption(pressed));
    navigate("Home");
    dispatch(enterOnlineShop("full"));
  }

  return {
    main,
    trial,
    selected,
    select,
    isWaiting: isPending && isRequiredDataLoading,
    handleNextPress: () => (shopEmail ? setIsPending(true) : askForShopEmail()),
  };
}

/** Loads what the flows offer again. Without it they start at the search. */
function useEarlierChoices(shopEmail: string | undefined) {
  const dispatch = useAppDispatch();
  const { addresses, called, isLoading, error } = useAppSelector(selectResidentialAddresses);
  const points = useAppSelector((state) => state.pickupPoints);
  const login = useAppSelector((state) => state.ecommerceLogin);

  // Once for each visit, so that a failure is tried again at the next and not for ever.
  const load = useEffectEvent(() => {
    if (!shopEmail) return;
    if (!login.data && !login.isLoading) dispatch(getEcommerceLogin(shopEmail));
    if ((!called || error) && !isLoading) dispatch(getUserAddresses(ADDRESS_TYPES.RESIDENTIAL));
    if (!points.fetchedPreviousStoresPickupPoints && !points.isLoadingPreviousStores) {
      dispatch(fetchPreviousStoresPickupPoints());
    }
  });
  useEffect(() => load(), []);

  // The shop may have forgotten the session. Its home offers a new one, but not to who has no place.
  const hasPlace = useAppSelector((state) => Boolean(state.geolocation.branchSelected));
  const isShutOut = !hasPlace && Boolean(error && points.errorPreviousStores);
  useEffect(() => {
    if (isShutOut && shopEmail) dispatch(getEcommerceLogin(shopEmail));
  }, [isShutOut, shopEmail, dispatch]);

  return {
    addresses,
    stores: points.previousStoresPickupPoints?.pickupPoints ?? [],
    isLoadingAddresses: isLoading,
    isLoadingStores: points.isLoadingPreviousStores,
  };
}
