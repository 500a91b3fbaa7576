import { useNavigation } from "@react-navigation/native";
import { useSelector } from "@xstate/react";
import { createContext, useContext } from "react";
import type { Actor } from "xstate";
import { type GeolocationEvent, GeolocationEvents } from "@/screens/delivery/machine/events";
import type { geolocationMachine } from "@/screens/delivery/machine/geolocationMachine";

export const GeolocationMachineContext = createContext<Actor<typeof geolocationMachine> | null>(
  null,
);

/**
 * Events are sent only while the screen is focused, so that neither a second tap nor a late answer
 * acts on the next step.
 */
export function useGeolocationMachine() {
  const actor = useContext(GeolocationMachineContext);
  if (!actor) throw new Error("GeolocationMachineContext is not available");
  const navigation = useNavigation();
  const state = useSelector(actor, (snapshot) => snapshot);

  function send(...events: GeolocationEvent[]) {
    if (!navigation.isFocused()) return;
    for (const event of events) actor?.send(event);
  }

  return {
    state,
    send,
    actor,
    goDriveDelivery: () => send({ type: GeolocationEvents.DRIVE_DELIVERY }),
    goHomeDelivery: () => send({ type: GeolocationEvents.HOME_DELIVERY }),
    goFastDelivery: () => send({ type: GeolocationEvents.FAST_DELIVERY }),
    goUserLocationDelivery: () => send({ type: GeolocationEvents.USER_LOCATION_DELIVERY }),
    goBack: () => send({ type: GeolocationEvents.BACK }),
    goNext: () => send({ type: GeolocationEvents.NEXT }),
  };
}
