import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { useInviteModal } from "@/components/lists/useInviteModal";
import { useInformativePopUp } from "@/screens/home/dialogs/useInformativePopUp";
import { useIsHomeFree } from "@/screens/home/dialogs/useIsHomeFree";
import { useRateApp } from "@/screens/home/dialogs/useRateApp";

/** Dialogs that open without a press, one at a time: invitations, then the rating or the pop-up. */
export function HomeDialogs() {
  const isFree = useIsHomeFree();
  const { checkInvitation, hasChecked } = useInviteModal();

  const lookForInvitations = useEffectEvent(() => checkInvitation());
  // Asks for invitations once per focus. An invitation that was closed unanswered would otherwise
  // open again at once.
  const isFocused = useIsFocused();
  const hasLooked = useRef(false);
  useEffect(() => {
    if (!isFocused) hasLooked.current = false;
    if (!isFree || hasLooked.current) return;
    hasLooked.current = true;
    lookForInvitations();
  }, [isFocused, isFree]);

  const mayShow = isFree && hasChecked;
  const { hasTheTurn } = useRateApp(mayShow);
  useInformativePopUp(mayShow && !hasTheTurn);
  return null;
}
