import { useEffect, useEffectEvent, useState } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { useEmailVerificationPolling } from "@/components/session/useEmailVerificationPolling";
import { useResendEmailHandler } from "@/components/session/useResendEmailHandler";
import { isSameEmail } from "@/services/session/emailLists";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { resetEmailCooldown } from "@/store/session/ecommerce";
import { readFlowMode } from "@/store/session/shopEntry.thunks";
import { useEcommerce } from "@/store/session/useEcommerce";

/** Waits until the user opens the link in the mail, on any device. */
export function useEmailWaiting() {
  const { selectedEmail, isVisible, checkEmailVerificationStatus } = useEcommerce();
  const [userEmail] = useState(selectedEmail?.email);
  const { resetNavigation } = useEcommerceNavigationContext();
  const isVerified = useAppSelector((state) => state.ecommerce.email.isVerified);

  // The sheet of the stores' home stays mounted below the profile, whose own sheet may select
  // another address.
  const isStillChosen = isSameEmail(userEmail, selectedEmail?.email);
  const isWaiting = useIsInFront() && isVisible && isStillChosen;
  const polling = useEmailVerificationPolling(
    userEmail,
    isVerified,
    checkEmailVerificationStatus,
    undefined,
    isWaiting,
  );
  useEmailVerificationFlow(isWaiting && isVerified);

  const startAnew = useEffectEvent(resetNavigation);
  useEffect(() => {
    if (!isStillChosen) startAnew();
  }, [isStillChosen]);

  return { ...useResendEmailHandler(), ...polling, userEmail };
}

function useEmailVerificationFlow(isVerified: boolean) {
  const dispatch = useAppDispatch();
  const { selectedEmail, commitVerifiedEmail, hideModal, fetchEmails } = useEcommerce();
  const { replace, resetNavigation } = useEcommerceNavigationContext();

  const goOn = useEffectEvent(async () => {
    if ((await readFlowMode()) !== "profile") {
      replace("EmailSuccess");
    } else if (selectedEmail) {
      dispatch(resetEmailCooldown());
      await commitVerifiedEmail(selectedEmail.email);
      await hideModal();
      resetNavigation();
    }
    fetchEmails();
  });

  useEffect(() => {
    if (isVerified) goOn();
  }, [isVerified]);
}
