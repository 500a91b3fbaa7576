import type { OrderForm } from "@/services/cart/types";

let trigger: ((cart: OrderForm) => void) | null = null;

/** `callback` sends a cart through the socket; null while there is no socket. */
export function setCrossDeviceTrigger(callback: typeof trigger) {
  trigger = callback;
}

export function triggerCrossDeviceSync(cart: OrderForm) {
  trigger?.(cart);
}
