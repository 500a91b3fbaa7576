import {
  type NavigationAction,
  StackActions,
  useIsFocused,
  useNavigation,
} from "@react-navigation/native";
import { useActorRef, useSelector } from "@xstate/react";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { LoadingOverlay } from "@/components/kit/LoadingOverlay";
import { navigate, type RouteTree } from "@/navigation/ref";
import { geolocationMachine } from "@/screens/delivery/machine/geolocationMachine";
import { type DeliveryScreen, stepOf } from "@/screens/delivery/machine/stepOf";
import { GeolocationMachineContext } from "@/screens/delivery/useGeolocationMachine";
import { useAppDispatch } from "@/store/hooks";
import { setBtnSelectionSwitch } from "@/store/session/ecommerce";
import { useBackAction } from "@/utils/useBackAction";

/** Nobody comes back to these, so the next screen takes their place. */
const PASSING: readonly string[] = [
  "DeliveryLoader",
  "GenericErrorScreen",
  "FastDeliveryNoResults",
  "FastDeliveryNotAvailable",
] satisfies DeliveryScreen[];

type Props = {
  /** The delivery stack's own. */
  navigation: { dispatch(action: (state: RouteTree) => NavigationAction): void };
  children: ReactNode;
};

/** Runs the machine for as long as the delivery stack is open, and makes the stack follow it. */
export function DeliveryFlowSync({ navigation: stack, children }: Props) {
  const dispatch = useAppDispatch();
  const root = useNavigation();
  const isFocused = useIsFocused();
  const actor = useActorRef(geolocationMachine, { input: { dispatch } });
  const step = useSelector(actor, (state) => stepOf(state.value));
  const isBusy = useSelector(actor, (state) => state.hasTag("busy"));

  useBackAction(() => {
    // Before the first step there is nothing to take back: the app closes the stack.
    if (step === "DeliveryOptions") return false;
    actor.send({ type: "BACK" });
  });

  const show = useEffectEvent((screen: DeliveryScreen) =>
    stack.dispatch(({ routes }) => {
      const isOpen = routes.some(({ name }) => name === screen);
      return isOpen || PASSING.includes(routes.at(-1)?.name ?? "")
        ? StackActions.popTo(screen, undefined, { merge: true })
        : StackActions.push(screen);
    }),
  );

  const goToHomeEcommerce = useEffectEvent(() => {
    // A cart that waited for a place may have opened already; going back would close it.
    if (!root.isFocused()) return;
    if (root.canGoBack()) root.goBack();
    if (actor.getSnapshot().context.returnToCart) {
      returnToCart(root.getState());
    } else {
      dispatch(setBtnSelectionSwitch("ecommerce"));
      navigate("Commerce");
    }
  });

  // Under a screen that a link has opened meanwhile, the stack waits until it is in front again.
  useEffect(() => {
    if (!step || !isFocused) return;
    if (step === "leave") goToHomeEcommerce();
    else show(step);
  }, [step, isFocused]);

  return (
    <GeolocationMachineContext value={actor}>
      {children}
      {isBusy && <LoadingOverlay />}
    </GeolocationMachineContext>
  );
}

/** A checkout that began in the cart's tab returns there, or its delivery step would stay behind. */
function returnToCart(root: RouteTree | undefined) {
  const open = root?.routes.find(({ name }) => name === "Commerce")?.state?.routes ?? [];
  if (open[1]?.name === "DeliveryOrder") navigate("Commerce", { screen: "EcommerceHome" });
  else navigate("Commerce", { screen: "Cart", initial: false });
}
