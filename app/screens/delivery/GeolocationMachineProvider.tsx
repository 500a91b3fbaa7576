import { useActorRef, useSelector } from "@xstate/react";
import type { ReactNode } from "react";
import { LoadingOverlay } from "@/components/kit/LoadingOverlay";
import { geolocationMachine } from "@/screens/delivery/machine/geolocationMachine";
import { GeolocationMachineContext } from "@/screens/delivery/useGeolocationMachine";
import { useAppDispatch } from "@/store/hooks";

export function GeolocationMachineProvider({ children }: { children: ReactNode }) {
  const actor = useActorRef(geolocationMachine, { input: { dispatch: useAppDispatch() } });
  const isBusy = useSelector(actor, (state) => state.hasTag("busy"));
  return (
    <GeolocationMachineContext value={actor}>
      {children}
      {isBusy && <LoadingOverlay />}
    </GeolocationMachineContext>
  );
}
