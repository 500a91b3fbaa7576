import { createContext, type ReactNode, useContext, useState } from "react";
import { LoginBottomSheet } from "@/components/shop/LoginBottomSheet";
import { useAppSelector } from "@/store/hooks";

const OnboardingSheetContext = createContext({
  isShown: false,
  setShowLogin: (_isAsked: boolean) => {},
});

/** Welcomes a customer whose first login to the shop is under way. The sheet covers the tab bar. */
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
