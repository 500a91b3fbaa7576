import { useState } from "react";
import { ModalInviteToListPresets } from "@/components/lists/ModalInviteToListPresets";
import {
  INVITATION_ACTIONS,
  MODAL_NOTIFICATION_LIST_ADD_STEPS,
} from "@/config/constants/shoppingLists";
import { useAppDispatch } from "@/store/hooks";
import { acceptInvitation, rejectInvitation } from "@/store/lists/members.thunks";

const { DEFAULT, ERROR } = MODAL_NOTIFICATION_LIST_ADD_STEPS;
const { ACCEPT, REJECT } = INVITATION_ACTIONS;

type Step = typeof DEFAULT | typeof ERROR;
type Action = typeof ACCEPT | typeof REJECT;

type Options = {
  invitation: { id: string; name: string };
  onAccept: () => void;
  onClose: () => void;
};

/** If answering the invitation fails, the dialog's two buttons try again and go back. */
export function useModalNotificationListAdd({ invitation, onAccept, onClose }: Options) {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);
  const [step, setStep] = useState<Step>(DEFAULT);
  const [lastAction, setLastAction] = useState<Action>(ACCEPT);

  async function answer(action: Action) {
    setLoading(true);
    setLastAction(action);
    const send = action === ACCEPT ? acceptInvitation : rejectInvitation;
    const { error } = await dispatch(send(invitation.id));
    setLoading(false);
    setStep(error ? ERROR : DEFAULT);
    if (error) return;
    if (action === ACCEPT) onAccept();
    else onClose();
  }

  const hasFailed = step === ERROR;
  return {
    loading,
    step,
    preset: hasFailed ? ModalInviteToListPresets[step] : undefined,
    invitation,
    getAcceptButtonAction: () => () => answer(hasFailed ? lastAction : ACCEPT),
    getCancelButtonAction: () => () => (hasFailed ? setStep(DEFAULT) : answer(REJECT)),
  };
}
