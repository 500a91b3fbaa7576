import { assertEvent, assign } from "xstate";
import {
  chart,
  errorTexts,
  failureTexts,
  isRefused,
  store,
  tellFailure,
  toOptions,
  wholeContext,
} from "@/screens/delivery/machine/chart";

/** Scheduled delivery: to a saved address, or to a new address. */
export const homeDelivery = chart.createStateConfig({
  initial: "checkHasLastAddressData",
  states: {
    checkHasLastAddressData: {
      always: [{ guard: "hasLastAddressData", target: "lastAddress" }, "addressSearch"],
    },
    lastAddress: {
      on: {
        SET_EDITING_ADDRESS: store,
        SET_SELECTED_ADDRESS: store,
        SET_ADDRESS_TO_SAVE: store,
        GO_ADDRESS_DETAILS: "addressDetails",
        GO_ADDRESS_SEARCH: "addressSearch",
        NEXT: "setupScheduledDelivery",
        BACK: toOptions,
      },
    },
    addressSearch: {
      on: {
        SET_EDITING_ADDRESS: store,
        SET_SELECTED_ADDRESS: store,
        // After the phone's back button, `isEditingAddress` may still be true from a saved address.
        NEXT: { target: "addressDetails", actions: assign({ isEditingAddress: false }) },
        BACK: toOptions,
      },
    },
    addressDetails: {
      on: {
        SET_EDITING_ADDRESS: store,
        SET_ADDRESS_TO_SAVE: store,
        SET_ADDRESS_TO_UPDATE: store,
        GO_LAST_ADDRESS: "lastAddress",
        GO_ADDRESS_SEARCH: "addressSearch",
        GO_UPDATE_ADDRESS: "updateAddress",
        GO_DELETE_ADDRESS: "deleteAddress",
        NEXT: "setupScheduledDelivery",
        BACK: "addressSearch",
      },
    },
    updateAddress: {
      tags: "busy",
      invoke: {
        src: "updateAddressActor",
        input: wholeContext,
        onDone: "lastAddress",
        onError: { target: "addressDetails", actions: tellFailure },
      },
    },
    deleteAddress: {
      tags: "busy",
      invoke: {
        src: "deleteAddressActor",
        input: ({ context, event }) => {
          assertEvent(event, "GO_DELETE_ADDRESS");
          return { ...context, addressId: event.addressId };
        },
        onDone: {
          target: "checkHasLastAddressData",
          actions: assign(({ event: { output } }) => ({
            hasLastAddressData: Boolean(output?.addresses.length),
            lastAddressesData: output,
            isEditingAddress: false,
          })),
        },
        onError: { target: "addressDetails", actions: tellFailure },
      },
    },
    setupScheduledDelivery: {
      invoke: {
        src: "setupDeliveryActor",
        input: wholeContext,
        onDone: "goToHome",
        onError: {
          target: "errorSetupDelivery",
          actions: assign({
            errorData: (failed) =>
              isRefused(failed)
                ? { ...errorTexts("setupScheduledDelivery"), isRefused: true }
                : failureTexts(failed),
          }),
        },
      },
    },
    errorSetupDelivery: { on: { NEXT: "setupScheduledDelivery", BACK: "addressSearch" } },
    goToHome: { on: { BACK: toOptions } },
  },
});
