import { createContext, type ReactNode, useContext, useState } from "react";
import { LoginBottomSheet } from "@/components/shop/LoginBottomSheet";
import { useAppSelector } from "@/store/hooks";

const OnboardingSheetContext = createContext({
  isShown: false,
  setShowLogin: (_isAsked: boolean) => {},
});

/**
 * Shows a welcome after `setShowLogin(true)`, but only to customers who have chosen an e-mail
 * address for the shop and aren't logged in there yet.
 */
export function OnboardingSheetProvider({ children }: { children: ReactNode }) {
  const [isAsked, setShowLogin] = useState(false);
  const isNewcomer = useAppSelector(
    ({ ecommerce, ecommerceLogin }) =>
      Boolean(ecommerce.email.selectedEmail) && !ecommerceLogin.data?.sessionToken,
  );
  const isShown = isAsked && isNewcomer;
  return (
    <OnboardingSheetContext value={{ isShown, setShowLogin }}>
      {children}
      <LoginBottomSheet visible={isShown} onClose={() => setShowLogin(false)} />
    </OnboardingSheetContext>
  );
}

export function useOnboardingSheet() {
  return useContext(OnboardingSheetContext);
}
