import { assign } from "xstate";
import { chart, store, toOptions, wholeContext } from "@/screens/delivery/machine/chart";

/** Only shows the delivery options of an address. The card that starts this flow is disabled. */
export const userLocationDelivery = chart.createStateConfig({
  initial: "checkHasUserLocationLastAddressData",
  states: {
    checkHasUserLocationLastAddressData: {
      always: [{ guard: "hasUserLocationAddressData", target: "lastAddress" }, "addressSearch"],
    },
    lastAddress: {
      on: {
        SET_EDITING_ADDRESS: store,
        SET_HAS_LAST_ADDRESS_DATA: store,
        SET_SELECTED_ADDRESS: store,
        GO_ADDRESS_SEARCH: "addressSearch",
        NEXT: "loading",
        BACK: toOptions,
      },
    },
    addressSearch: {
      on: {
        SET_SELECTED_ADDRESS: store,
        GO_LAST_ADDRESS: "lastAddress",
        NEXT: "addressDetails",
        BACK: toOptions,
      },
    },
    addressDetails: {
      on: { GO_ADDRESS_SEARCH: "addressSearch", NEXT: "loading", BACK: "addressSearch" },
    },
    loading: {
      initial: "checkingPurpose",
      states: {
        checkingPurpose: { always: "fetchingOptions" },
        fetchingOptions: {
          invoke: {
            src: "fetchDeliveryOptionsAvailableActor",
            input: wholeContext,
            onDone: {
              target: "#geolocationMachine.userLocationDelivery.availableOptions",
              actions: assign({ availableDeliveryOptions: ({ event }) => event.output }),
            },
            onError: "#geolocationMachine.userLocationDelivery.addressSearch",
          },
        },
      },
    },
    availableOptions: {
      on: { GO_LAST_ADDRESS: "lastAddress", NEXT: "loading", BACK: "addressSearch" },
    },
    goToHome: { on: { BACK: toOptions } },
  },
});
