import { useEffect, useEffectEvent } from "react";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { isConfirmed } from "@/components/session/confirmedEmail";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { tellFailure } from "@/components/session/tellFailure";
import { WarningEcommerceModal } from "@/components/session/WarningEcommerceModal";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { sendEmailVerification } from "@/store/session/ecommerce.thunks";
import { forgetChosenEmail } from "@/store/session/shopEntry.thunks";
import { useEcommerce } from "@/store/session/useEcommerce";

/** The time that the sheet takes to close. `warnOfSameEmail` shows its dialog after that. */
const SHEET_CLOSES_MS = 300;

/** The address that the sheet suggests. */
export function usePresentEmail() {
  const { emails, selectedEmail } = useEcommerce();
  const current = useAppSelector((state) => state.user.user?.emailEcommerce);
  return selectedEmail ?? emails.find(({ email }) => email === current) ?? emails[0];
}

/** Loads the addresses if there are none. */
export function useEmailList() {
  const { emails, fetchEmails } = useEcommerce();
  const isLoading = useAppSelector((state) => state.ecommerce.email.isLoading);
  const ask = useEffectEvent(() => {
    if (emails.length === 0 && !isLoading) fetchEmails();
  });
  useEffect(() => ask(), []);
  return { emails, isLoading };
}

export function useEcommerceEmailLogic() {
  const { emails, isLoading } = useEmailList();
  const emailToDisplay = usePresentEmail();
  const user = useAppSelector((state) => state.user.user);
  const { flowMode, ...flow } = useEcommerce();
  const { navigateToScreen, replace } = useEcommerceNavigationContext();
  const dispatch = useAppDispatch();
  const { showModal, hideModal } = useModal();

  function warnOfSameEmail() {
    showModal(
      <Modal
        preset="warningEcommerce"
        ContentComponent={WarningEcommerceModal}
        mainOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  async function handleContinue() {
    const entry = emailToDisplay;
    if (!entry) return;
    if (flowMode === "profile" && entry.email === user?.emailEcommerce) {
      // The user keeps this address, whatever was chosen before.
      forgetChosenEmail();
      flow.hideModal();
      setTimeout(warnOfSameEmail, SHEET_CLOSES_MS);
    } else if (isConfirmed(entry, user)) {
      await flow.commitVerifiedEmail(entry.email);
      if (flowMode === "profile") flow.hideModal();
      else replace("EmailSuccess");
    } else {
      flow.startEmailVerificationFlow(entry);
      if (!tellFailure(await dispatch(sendEmailVerification(entry.email)))) replace("EmailWaiting");
    }
  }

  return {
    isLoading,
    emailToDisplay,
    // The address to display may be one of an earlier start that is no longer listed.
    hasMultipleEmails: emails.some(({ email }) => email !== emailToDisplay?.email),
    handleContinue,
    handleRetry: flow.fetchEmails,
    handleChangeEmail: () => navigateToScreen("EmailSelector"),
  };
}
