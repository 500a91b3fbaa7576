import type { EmailEntry } from "@/services/session/types";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import {
  type FlowMode,
  setCurrentEmail,
  setEmailForVerification,
  toggleModal,
} from "@/store/session/ecommerce";
import {
  checkEmailVerification,
  getEmails,
  sendEmailVerification,
} from "@/store/session/ecommerce.thunks";
import {
  chooseFlowMode,
  closeEmailSheet,
  commitVerifiedEmail,
  enterOnlineShop,
  keepChosenEmail,
} from "@/store/session/shopEntry.thunks";

export function useEcommerce() {
  const dispatch = useAppDispatch();
  return {
    isVisible: useAppSelector((state) => state.ecommerce.isVisible),
    flowMode: useAppSelector((state) => state.ecommerce.flowMode),
    emails: useAppSelector((state) => state.ecommerce.email.emails),
    selectedEmail: useAppSelector((state) => state.ecommerce.email.selectedEmail),
    currentEmail: useAppSelector((state) => state.ecommerce.email.currentEmail),
    hasCompletedInitialSelection: useAppSelector(
      (state) => state.ecommerce.email.hasCompletedInitialSelection,
    ),

    showModal: (mode?: FlowMode) => dispatch(enterOnlineShop(mode)),
    hideModal: () => dispatch(closeEmailSheet()),
    setFlowMode: (mode: FlowMode) => dispatch(chooseFlowMode(mode)),
    toggleModal: () => dispatch(toggleModal()),
    fetchEmails: () => {
      dispatch(getEmails());
    },
    startEmailVerificationFlow: (entry: EmailEntry) => {
      dispatch(setEmailForVerification(entry));
      keepChosenEmail(entry);
    },
    triggerSendEmailVerification: (email: string) => {
      dispatch(sendEmailVerification(email));
    },
    checkEmailVerificationStatus: (email: string) => dispatch(checkEmailVerification(email)),
    commitVerifiedEmail: (email: string) => dispatch(commitVerifiedEmail(email)),
    setCurrentEmail: (email: string) => dispatch(setCurrentEmail(email)),
  };
}
