import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

type Payload = { pop?: boolean };

/**
 * For `UNSTABLE_router` of a stack: navigating by name goes back to the route where it is open
 * already, instead of opening it a second time.
 */
export function returnToOpenRoute<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== "NAVIGATE") return original.getStateForAction(state, action, options);
      const payload: Payload = { ...action.payload };
      payload.pop ??= true;
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  };
}
