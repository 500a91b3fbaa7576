import { type DeliveryStack, useGeolocation } from "@/screens/delivery/useGeolocation";

/** Makes the delivery stack show the screens of the state machine. Draws nothing itself. */
export function DeliveryFlowSync({ stack }: { stack: DeliveryStack }) {
  useGeolocation(stack);
  return null;
}
