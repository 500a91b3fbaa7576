import { useNavigation } from "@react-navigation/native";
import { useSelector } from "@xstate/react";
import { createContext, useContext } from "react";
import type { Actor } from "xstate";
import type { geolocationMachine } from "@/screens/delivery/machine/geolocationMachine";
import type { GeolocationEvents } from "@/screens/delivery/machine/types";

export type GeolocationActor = Actor<typeof geolocationMachine>;

export const GeolocationMachineContext = createContext<GeolocationActor | null>(null);

/**
 * A screen's way to the machine. Once another screen has taken its place it is no longer heard,
 * so that neither a second tap nor a late answer acts on the next step.
 */
export function useGeolocationMachine() {
  const actor = useContext(GeolocationMachineContext);
  if (!actor) throw new Error("GeolocationMachineContext is not available");
  const navigation = useNavigation();
  const context = useSelector(actor, (state) => state.context);

  function send(...events: GeolocationEvents[]) {
    if (!navigation.isFocused()) return;
    for (const event of events) actor?.send(event);
  }

  return {
    context,
    send,
    goBack: () => send({ type: "BACK" }),
    goNext: () => send({ type: "NEXT" }),
  };
}
