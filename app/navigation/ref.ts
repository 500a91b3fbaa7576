import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from "@react-navigation/native";

export type RouteTree = NavigationState | PartialState<NavigationState>;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Returns to the route when it is open anywhere; does nothing while no navigator has it. */
export function navigate(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate({ name, params, pop: true }));
}

/** Waits until the root stack has the route: after a login its routes take a moment to change. */
export function untilRoute(name: string): Promise<void> {
  const isThere = () => navigationRef.getRootState()?.routeNames.includes(name);
  return new Promise((resolve) => {
    if (isThere()) return resolve();
    const stop = navigationRef.addListener("state", () => {
      if (!isThere()) return;
      stop();
      resolve();
    });
  });
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

export function resetRoot(state: RouteTree = { index: 0, routes: [] }) {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
}

/** The names from the root's active route down to the deepest one. */
export function activeChain(state: RouteTree | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...activeChain(route.state)] : [];
}

export function getActiveRouteName(state: RouteTree | undefined): string | undefined {
  return activeChain(state).at(-1);
}
