import type { HeaderUser } from "@/components/nvl/header/types";
import { useTutorial } from "@/components/nvl/tooltip/useTutorial";
import { FEATURE_FLAGS } from "@/config/constants/featureFlags";
import { useHomeFeatures } from "@/store/core/useHomeFeatures";
import { useAppSelector } from "@/store/hooks";

/**
 * Props for the five bubbles that explain the switch. Guests see none: they can't use the switch.
 * The bubbles offer the online shop, so they start only once the shop is switched on.
 */
export function useHeaderSwitchTutorial(user: HeaderUser | undefined) {
  const isOn = useHomeFeatures();
  const tutorialProps = useTutorial("headerSwitch", 5, isOn(FEATURE_FLAGS.ECOMMERCE_FF));
  // Hides the bubbles while the e-mail sheet is open, and while the login that follows takes the
  // user back to an interrupted delivery set-up.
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
