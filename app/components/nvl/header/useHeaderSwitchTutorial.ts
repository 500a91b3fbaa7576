import type { HeaderUser } from "@/components/nvl/header/types";
import { useTutorial } from "@/components/nvl/tooltip/useTutorial";
import { useAppSelector } from "@/store/hooks";

/** What the five bubbles about the switch have in common. A guest, who can't use it, sees none. */
export function useHeaderSwitchTutorial(user: HeaderUser | undefined) {
  const tutorialProps = useTutorial("headerSwitch", 5);
  // The delivery set-up may open the e-mail sheet before the home was ever seen, and after the
  // login it goes on only once the sheet has sunk.
  const isUnderSheet = useAppSelector(
    ({ ecommerce, ecommerceLogin: login, geolocation }) =>
      ecommerce.isVisible ||
      Boolean(geolocation.interruptedOption && (login.data || login.isLoading)),
  );
  return {
    tutorialProps,
    showTutorial: Boolean(user) && !isUnderSheet,
    placement: "bottom",
    tooltipStyle: { width: "100%", marginTop: tutorialProps.getTopAdjustment() },
  } as const;
}
