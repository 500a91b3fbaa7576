import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function PaymentSuccessScreen() {
  return <PlaceholderScreen name="PaymentSuccessScreen" />;
}
