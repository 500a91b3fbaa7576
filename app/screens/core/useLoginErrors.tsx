import { useContext, useEffect, useEffectEvent, useRef } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useModal } from "@/components/kit/useModal";
import { Modal, type ModalProps } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import type { AuthState } from "@/store/core/auth";
import type { LoginValues } from "@/store/core/login.thunks";
import { openLink } from "@/utils/openLink";

type Outcome = Pick<AuthState, "errorLogin" | "errorType"> & { handleLoginError: () => void };

/** The field to correct gets the focus once the dialog has closed. */
export function useLoginErrors(
  { errorLogin, errorType, handleLoginError }: Outcome,
  setFocus: (field: keyof LoginValues) => void,
) {
  const { showModal, hideModal } = useModal();
  const isCovered = useContext(CoveredContext);
  const fieldToCorrect = useRef<keyof LoginValues>(undefined);

  const tell = useEffectEvent(() => {
    handleLoginError();
    fieldToCorrect.current = errorType === "wrong-user" ? "dni" : "password";
    showModal(<Modal mainOnPress={hideModal} {...dialogs(errorType)} onClose={hideModal} />);
  });

  useEffect(() => {
    if (isCovered || !fieldToCorrect.current) return;
    setFocus(fieldToCorrect.current);
    fieldToCorrect.current = undefined;
  }, [isCovered, setFocus]);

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
