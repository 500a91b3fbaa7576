import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function EmployeeDiscountScreen() {
  return <PlaceholderScreen name="EmployeeDiscountScreen" />;
}
