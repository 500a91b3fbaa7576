import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { BranchesTabNavigator } from "@/navigation/BranchesTabNavigator";
import { useBackButtonHandler } from "@/navigation/useBackButtonHandler";
import { useIsDrawn } from "@/utils/useIsDrawn";

export function HomeNavigator() {
  // Guests can open the welcome screen from the stores. The back button then returns to the stores
  // instead of closing the app.
  useBackButtonHandler(() => false);
  const isDrawn = useIsDrawn();
  return (
    <EcommerceNavigationProvider>
      <BranchesTabNavigator />
      {isDrawn && <EcommerceBottomSheet />}
    </EcommerceNavigationProvider>
  );
}
