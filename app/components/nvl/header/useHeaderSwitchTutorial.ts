import type { HeaderUser } from "@/components/nvl/header/types";
import { useTutorial } from "@/components/nvl/tooltip/useTutorial";
import { useAppSelector } from "@/store/hooks";

/** The props shared by the switch's five bubbles. Guests can't use the switch and see no bubble. */
export function useHeaderSwitchTutorial(user: HeaderUser | undefined) {
  const tutorialProps = useTutorial("headerSwitch", 5);
  // No bubbles while the e-mail sheet is open, nor while the login that follows leads back to the
  // delivery set-up.
  const isUnderSheet = useAppSelector(
    ({ ecommerce, ecommerceLogin: login, geolocation }) =>
      ecommerce.isVisible ||
      Boolean(geolocation.interruptedOption && (login.data || login.isLoading)),
  );
  return {
    tutorialProps,
    showTutorial: Boolean(user) && !isUnderSheet,
    placement: "bottom",
  } as const;
}
