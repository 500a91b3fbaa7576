import type { useModal } from "@/components/kit/useModal";
import { ModalNotificationListAdd } from "@/components/lists/ModalNotificationListAdd";
import { Modal } from "@/components/nvl/modal/Modal";
import { navigate } from "@/navigation/ref";
import {
  type InvitationAnswer,
  InvitationState,
  type ListInvitation,
} from "@/services/lists/types";
import { answerInvitation, getInvitations } from "@/store/lists/members.thunks";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

const { ACCEPTED, REJECTED } = InvitationState;

/** Counts up when an answer leaves and when it has arrived, so it is odd in between. */
let answerSteps = 0;

/** Shows the waiting invitations one at a time. One that is closed unanswered waits on. */
export function askAboutInvitations(
  { showModal, hideModal }: ReturnType<typeof useModal>,
  force: boolean,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!force && !getState().auth.isAuth) return;

    function show(queue: ListInvitation[], isLoading = false) {
      const [invitation] = queue;
      if (!invitation) return hideModal();
      showModal(
        <ModalNotificationListAdd
          invitation={invitation}
          isLoading={isLoading}
          onAccept={() => answer(queue, invitation, ACCEPTED)}
          onReject={() => answer(queue, invitation, REJECTED)}
          onClose={hideModal}
        />,
      );
    }

    async function answer(
      queue: ListInvitation[],
      { listId }: ListInvitation,
      choice: InvitationAnswer,
    ) {
      const session = sessionNumber();
      show(queue, true);
      answerSteps += 1;
      const isDone = await dispatch(answerInvitation(listId, choice));
      answerSteps += 1;

      if (session !== sessionNumber()) return hideModal();
      if (!isDone) {
        showModal(<Modal preset="invitationError" mainOnPress={hideModal} onClose={hideModal} />);
      } else if (choice === REJECTED) {
        show(queue.slice(1));
      } else {
        hideModal();
        navigate("ShopingListDetailScreen", { listId });
      }
    }

    // The home and a push message both ask: what was read beside an answer may be answered already.
    const stepsBefore = answerSteps;
    const invitations = await dispatch(getInvitations());
    const isCurrent = answerSteps === stepsBefore && answerSteps % 2 === 0;
    if (isCurrent && invitations.length > 0) show(invitations);
  };
}
