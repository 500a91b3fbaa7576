import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function EmployeeDiscountListScreen() {
  return <PlaceholderScreen name="EmployeeDiscountListScreen" />;
}
