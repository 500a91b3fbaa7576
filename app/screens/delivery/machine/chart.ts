import { assign, setup } from "xstate";
import { showGenericErrorToast } from "@/components/kit/toasts";
import * as actors from "@/screens/delivery/machine/actors";
import type { GeolocationContext, GeolocationEvents } from "@/screens/delivery/machine/types";
import type { AppDispatch } from "@/store/store";

/** What the states of all flows refer to by name. */
export const chart = setup({
  types: {
    context: {} as GeolocationContext,
    events: {} as GeolocationEvents,
    input: {} as { dispatch: AppDispatch },
    /** The state has no screen of its own: the last one stays, under a spinner. */
    tags: {} as "busy",
  },
  actors: { ...actors },
  guards: {
    hasLastMarketData: ({ context }) => context.hasLastMarketData,
    hasLastAddressData: ({ context }) => context.hasLastAddressData,
    hasUserLocationAddressData: () => false,
    hasMarketData: ({ context }) =>
      Object.values(context.pickupPoints?.pickupPoints ?? {}).some((group) => group.length > 0),
  },
  actions: {
    /** A SET event's payload has the name of its field in the context. */
    store: assign(({ context, event: { type: _, ...payload } }) => ({ ...context, ...payload })),
    tellRefusal: () => showGenericErrorToast(),
  },
});

export const store = { actions: "store" } as const;

export const toOptions = "#geolocationMachine.deliveryOptions";

/** An actor's input. */
export const wholeContext = ({ context }: { context: GeolocationContext }) => context;

type Failure =
  | "fetchPickupPointError"
  | "setupScheduledDelivery"
  | "setupQuickDelivery"
  | "quickCommerceNotAvailable";

export function errorTexts(failure: Failure) {
  return {
    title: `geolocation.errorScreens.${failure}.title`,
    message: `geolocation.errorScreens.${failure}.description`,
  } as const;
}
