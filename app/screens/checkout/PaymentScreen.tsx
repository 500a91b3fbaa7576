import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PaymentScreen() {
  return <PlaceholderScreen name="PaymentScreen" />;
}
