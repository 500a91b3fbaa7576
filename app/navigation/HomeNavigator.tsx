import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { BranchesTabNavigator } from "@/navigation/BranchesTabNavigator";
import { useBackButtonHandler } from "@/navigation/useBackButtonHandler";
import { useIsDrawn } from "@/utils/useIsDrawn";

/** The store face, for customers ("Home") and guests ("HomeGuest"). */
export function HomeNavigator() {
  // While the stores are open, a welcome screen above them leads back instead of out.
  useBackButtonHandler(() => false);
  const isDrawn = useIsDrawn();
  return (
    <EcommerceNavigationProvider>
      <BranchesTabNavigator />
      {isDrawn && <EcommerceBottomSheet />}
    </EcommerceNavigationProvider>
  );
}
