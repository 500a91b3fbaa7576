import { NavigationContext } from "@react-navigation/native";
import { useContext, useRef, useState } from "react";
import { useModal } from "@/components/kit/useModal";
import { ModalNotificationListAdd } from "@/components/lists/ModalNotificationListAdd";
import { Modal } from "@/components/nvl/modal/Modal";
import { navigate } from "@/routes/ref";
import type { ListInvitation } from "@/services/lists/types";
import { useAppStore } from "@/store/hooks";
import { acceptInvitation, getInvitations, rejectInvitation } from "@/store/lists/members.thunks";
import { watchSession } from "@/utils/watchSession";

/**
 * The call that answered an invitation last. `checkInvitation` waits for it, because until then the
 * service may still list the answered invitation.
 */
let lastAnswer: Promise<unknown> = Promise.resolve();

const LATER_MS = 2000;
/** The check that `checkInvitationLater` has planned last. */
let plannedCheck: ReturnType<typeof setTimeout> | undefined;

/**
 * Shows the invitations to shared lists one by one. Unanswered invitations show again at the next
 * check.
 */
export function useInviteModal() {
  const { dispatch, getState } = useAppStore();
  const { showModal, hideModal } = useModal();
  const navigation = useContext(NavigationContext);
  const [currentInvitations, setCurrentInvitations] = useState<ListInvitation[]>([]);
  const [hasChecked, setHasChecked] = useState(false);
  const isPutOff = useRef(false);

  function show(queue: ListInvitation[], isLoading = false) {
    setCurrentInvitations(queue);
    const [invitation] = queue;
    if (!invitation) return hideModal();
    const { listId, admin } = invitation;
    showModal(
      <ModalNotificationListAdd
        invitation={{ id: listId, name: admin.name }}
        isLoading={isLoading}
        onAccept={() => answer(queue, acceptInvitation(listId), () => accepted(listId))}
        onClose={() => answer(queue, rejectInvitation(listId), () => show(queue.slice(1)))}
        onClosed={() => {
          isPutOff.current = true;
        }}
      />,
    );
  }

  function accepted(listId: string) {
    show([]);
    navigate("ShopingListDetailScreen", { listId });
  }

  async function answer(
    queue: ListInvitation[],
    sending: ReturnType<typeof acceptInvitation>,
    onDone: () => void,
  ) {
    const hasLeft = watchSession();
    isPutOff.current = false;
    show(queue, true);
    const answering = dispatch(sending);
    lastAnswer = answering;
    const { error } = await answering;
    // The user has closed the dialog or logged out, so nothing more is shown.
    if (isPutOff.current || hasLeft()) return setCurrentInvitations([]);
    if (!error) return onDone();
    showModal(<Modal preset="invitationError" mainOnPress={hideModal} onClose={hideModal} />);
  }

  /** `force` skips the login check, and shows invitations on any screen. */
  async function checkInvitation(force = false): Promise<void> {
    const answered = lastAnswer;
    await answered;
    const planned = plannedCheck;
    if (force || getState().auth.isAuth) {
      const { data } = await dispatch(getInvitations());
      // An invitation has been answered meanwhile, and may still be in `data`.
      if (answered !== lastAnswer) return checkInvitation(force);
      const isWanted = force || navigation?.isFocused();
      if (isWanted && data?.invitations.length) {
        // Otherwise an invitation that is closed at once would show again. A check that was planned
        // during this call goes on, because it may be for a newer invitation.
        clearTimeout(planned);
        show(data.invitations);
      }
    }
    if (!force) setHasChecked(true);
  }

  /** For push messages. Phones may report a message twice: when it arrives, and when it is pressed. */
  function checkInvitationLater() {
    clearTimeout(plannedCheck);
    plannedCheck = setTimeout(() => checkInvitation(true), LATER_MS);
  }

  return { checkInvitation, checkInvitationLater, hasChecked, currentInvitations };
}
