import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PaymentVerifyingScreen() {
  return <PlaceholderScreen name="PaymentVerifyingScreen" />;
}
