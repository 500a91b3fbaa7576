import { type DeliveryStack, useGeolocation } from "@/screens/delivery/useGeolocation";

/** Draws nothing: the delivery stack follows the machine through it. */
export function DeliveryFlowSync({ stack }: { stack: DeliveryStack }) {
  useGeolocation(stack);
  return null;
}
