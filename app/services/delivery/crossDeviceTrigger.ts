import type { OrderForm } from "@/services/cart/types";

let trigger: ((cart: OrderForm) => void) | null = null;

/** The cart-sync socket enters its send function here while it is mounted. */
export function setCrossDeviceTrigger(callback: typeof trigger) {
  trigger = callback;
}

/** Tells the customer's other devices of the cart at its new place. */
export function triggerCrossDeviceSync(cart: OrderForm) {
  trigger?.(cart);
}
