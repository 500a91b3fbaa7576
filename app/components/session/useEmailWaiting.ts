import { useEffect, useEffectEvent, useState } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { tellFailure } from "@/components/session/tellFailure";
import { useEmailCooldown } from "@/components/session/useEmailCooldown";
import { useEmailVerificationPolling } from "@/components/session/useEmailVerificationPolling";
import { isSameEmail } from "@/services/session/emailLists";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { sendEmailVerification } from "@/store/session/ecommerce.thunks";
import { readFlowMode } from "@/store/session/shopEntry.thunks";
import { useEcommerce } from "@/store/session/useEcommerce";

/** Waits for the user to open the mailed link, wherever they do it, and then goes on by itself. */
export function useEmailWaiting() {
  const { selectedEmail, isVisible, checkEmailVerificationStatus } = useEcommerce();
  const [userEmail] = useState(selectedEmail?.email);
  const { resetNavigation } = useEcommerceNavigationContext();
  const isVerified = useAppSelector((state) => state.ecommerce.email.isVerified);
  const { startCooldown, resetCooldown, ...cooldown } = useEmailCooldown();
  const dispatch = useAppDispatch();

  // The home's sheet lives on under the profile, in whose own sheet another address may be marked.
  const isStillChosen = isSameEmail(userEmail, selectedEmail?.email);
  const isWaiting = useIsInFront() && isVisible && isStillChosen;
  useEmailVerificationPolling(userEmail, isWaiting && !isVerified, checkEmailVerificationStatus);
  useEmailVerificationFlow(isWaiting && isVerified, resetCooldown);

  const startAnew = useEffectEvent(resetNavigation);
  useEffect(() => {
    if (!isStillChosen) startAnew();
  }, [isStillChosen]);

  async function handleResendEmail() {
    if (!cooldown.canSendEmail || !userEmail) return;
    startCooldown();
    if (tellFailure(await dispatch(sendEmailVerification(userEmail)))) resetCooldown();
  }

  return { ...cooldown, userEmail, handleResendEmail };
}

function useEmailVerificationFlow(isVerified: boolean, resetCooldown: () => void) {
  const { selectedEmail, commitVerifiedEmail, hideModal, fetchEmails } = useEcommerce();
  const { replace, resetNavigation } = useEcommerceNavigationContext();

  const goOn = useEffectEvent(async () => {
    if ((await readFlowMode()) !== "profile") {
      replace("EmailSuccess");
    } else if (selectedEmail) {
      resetCooldown();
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
