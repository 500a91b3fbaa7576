import { useEffect, useEffectEvent } from "react";
import { useModal } from "@/components/kit/useModal";
import { Modal, type ModalProps } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import type { AuthState } from "@/store/core/auth";
import { openLink } from "@/utils/openLink";

/** Tells the user once why a login failed. */
export function useLoginErrors({
  errorLogin,
  errorType,
  handleLoginError,
}: Pick<AuthState, "errorLogin" | "errorType"> & { handleLoginError: () => void }) {
  const { showModal, hideModal } = useModal();

  const tell = useEffectEvent(() => {
    handleLoginError();
    showModal(<Modal mainOnPress={hideModal} {...dialogs(errorType)} onClose={hideModal} />);
  });

  useEffect(() => {
    if (errorLogin) tell();
  }, [errorLogin]);
}

function dialogs(errorType: AuthState["errorType"]): ModalProps {
  switch (errorType) {
    case "wrong-password":
      return { preset: "wrongPassword" };
    case "wrong-user":
      return { preset: "wrongUser", mainOnPress: () => openLink(Constants.URI_REGISTER) };
    case "cannot-connect":
      return { preset: "genericError", secondaryTx: "loginScreen.noConnection" };
    case "timeout":
      return { preset: "genericError", secondaryTx: "loginScreen.slowServer" };
    default:
      return { preset: "genericError" };
  }
}
