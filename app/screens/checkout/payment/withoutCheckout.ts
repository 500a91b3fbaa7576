import type { NavigationState } from "@react-navigation/native";

/** These screens are removed after a payment, so that the shopper can't go back and pay again. */
const FINISHED = ["Cart", "DeliveryOrder", "Payment", "PaymentSuccess"];

export function withoutCheckout(state: NavigationState): NavigationState {
  const routes = state.routes.flatMap((route) => {
    if (FINISHED.includes(route.name)) return [];
    if (route.name !== "Commerce" || route.state?.stale !== false) return [route];
    const shop = withoutCheckout(route.state);
    return shop.routes.length > 0 ? [{ ...route, state: shop }] : [];
  });
  return { ...state, routes, index: routes.length - 1 };
}
