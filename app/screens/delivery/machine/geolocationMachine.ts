import { assign } from "xstate";
import { chart, store, wholeContext } from "@/screens/delivery/machine/chart";
import { driveDelivery } from "@/screens/delivery/machine/driveDelivery";
import { fastDelivery } from "@/screens/delivery/machine/fastDelivery";
import { homeDelivery } from "@/screens/delivery/machine/homeDelivery";
import { GeolocationState } from "@/screens/delivery/machine/stepOf";
import { noProgress } from "@/screens/delivery/machine/types";
import { userLocationDelivery } from "@/screens/delivery/machine/userLocationDelivery";

/** Decides which screen of the delivery set-up shows and which service is called. */
export const geolocationMachine = chart.createMachine({
  id: "geolocationMachine",
  context: ({ input }) => ({ ...noProgress, ...input }),
  initial: GeolocationState.deliveryOptions,
  on: { RESET: { target: ".deliveryOptions", actions: assign(() => noProgress) } },
  states: {
    deliveryOptions: {
      on: {
        SET_DELIVERY_OPTION_SELECTED: store,
        SET_RETURN_TO_CART: store,
        SET_HAS_LAST_MARKET_DATA: store,
        SET_HAS_LAST_ADDRESS_DATA: store,
        SET_LAST_MARKET_DATA: store,
        SET_LAST_ADDRESSES_DATA: store,
        DRIVE_DELIVERY: "driveDelivery",
        HOME_DELIVERY: "homeDelivery",
        FAST_DELIVERY: "fastDelivery",
        USER_LOCATION_DELIVERY: "userLocationDelivery",
        FETCH_LAST_ADDRESS: "fetchLastAddressAndLastPickupPoints",
      },
    },
    fetchLastAddressAndLastPickupPoints: {
      tags: "busy",
      invoke: {
        src: "fetchGetUserLastAddressAndLastMarketsActor",
        input: wholeContext,
        onDone: {
          target: "deliveryOptions",
          actions: assign(({ event: { output } }) => ({
            hasLastAddressData: Boolean(output.addressesData?.addresses.length),
            lastAddressesData: output.addressesData,
            hasLastMarketData: Boolean(output.pickupPointsData?.pickupPoints.length),
            lastmarketData: output.pickupPointsData?.pickupPoints ?? [],
          })),
        },
        onError: "deliveryOptions",
      },
    },
    driveDelivery,
    homeDelivery,
    fastDelivery,
    userLocationDelivery,
  },
});
