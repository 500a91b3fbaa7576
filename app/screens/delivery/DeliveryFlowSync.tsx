import { type DeliveryStack, useGeolocation } from "@/screens/delivery/useGeolocation";

export function DeliveryFlowSync({ stack }: { stack: DeliveryStack }) {
  useGeolocation(stack);
  return null;
}
