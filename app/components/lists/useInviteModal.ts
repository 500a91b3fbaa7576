import { useModal } from "@/components/kit/useModal";
import { askAboutInvitations } from "@/components/lists/askAboutInvitations";
import { useAppDispatch } from "@/store/hooks";

/** Invitations to shared shopping lists. `force` asks the back end even when nobody is signed in. */
export function useInviteModal() {
  const dispatch = useAppDispatch();
  const host = useModal();
  return { checkInvitation: (force = false) => dispatch(askAboutInvitations(host, force)) };
}
