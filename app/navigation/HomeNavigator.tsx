import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { BranchesTabNavigator } from "@/navigation/BranchesTabNavigator";

/** The store face, for customers ("Home") and guests ("HomeGuest"). */
export function HomeNavigator() {
  return (
    <EcommerceNavigationProvider>
      <BranchesTabNavigator />
      <EcommerceBottomSheet />
    </EcommerceNavigationProvider>
  );
}
