import {
  type NavigationAction,
  StackActions,
  useIsFocused,
  useNavigation,
} from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { goBack as goBackInApp, navigate, type RouteTree } from "@/routes/ref";
import { DeliveryScreen, stepOf } from "@/screens/delivery/machine/stepOf";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { useAppDispatch } from "@/store/hooks";
import { setBtnSelectionSwitch } from "@/store/session/ecommerce";
import { useBackAction } from "@/utils/useBackAction";

/** Screens to which nobody goes back: the next screen replaces them. */
const PASSING: readonly string[] = [
  DeliveryScreen.DeliveryLoader,
  DeliveryScreen.GenericErrorScreen,
  DeliveryScreen.FastDeliveryNoResults,
  DeliveryScreen.FastDeliveryNotAvailable,
];

export type DeliveryStack = {
  dispatch(action: (state: RouteTree) => NavigationAction): void;
};

/** Shows the screen of each new state. Leaves the set-up once the cart has its place. */
export function useGeolocation(stack: DeliveryStack) {
  const dispatch = useAppDispatch();
  const root = useNavigation();
  const isFocused = useIsFocused();
  const { state, send, goBack } = useGeolocationMachine();
  const step = stepOf(state.value);

  // Only the machine knows the previous step. If there is none, the phone's back button does
  // nothing.
  useBackAction(goBack);

  const show = useEffectEvent((screen: DeliveryScreen) =>
    stack.dispatch(({ routes }) => {
      const isOpen = routes.some(({ name }) => name === screen);
      return isOpen || PASSING.includes(routes.at(-1)?.name ?? "")
        ? StackActions.popTo(screen, undefined, { merge: true })
        : StackActions.push(screen);
    }),
  );

  const goToHomeEcommerce = useEffectEvent(() => {
    // `useCartNavigationGuard` may have opened the cart already: going back would close the cart.
    if (!root.isFocused()) return;
    if (root.canGoBack()) root.goBack();
    if (state.context.returnToCart) {
      // Also closes the checkout's delivery step, which lies above the cart.
      goBackInApp();
    } else {
      dispatch(setBtnSelectionSwitch("ecommerce"));
      navigate("Commerce");
    }
  });

  useEffect(() => {
    if (!step || !isFocused) return;
    if (step === "leave") goToHomeEcommerce();
    else show(step);
  }, [step, isFocused]);

  return { state, send, goBack };
}
