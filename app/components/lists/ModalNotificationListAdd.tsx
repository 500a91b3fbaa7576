import { useModal } from "@/components/kit/useModal";
import { InviteButtons } from "@/components/lists/InviteButtons";
import { InviteCard } from "@/components/lists/InviteCard";
import { InviteHeading } from "@/components/lists/InviteHeading";
import { translate } from "@/texts/translate";

const TEXTS = "shoppingList.modals.notificationInviteList";

type Props = {
  /** `name` is that of the administrator who invites. */
  invitation: { id: string; name: string };
  isLoading?: boolean;
  onAccept: () => void;
  /** Rejects it; the cross only puts it off. */
  onClose: () => void;
};

export function ModalNotificationListAdd({ invitation, isLoading = false, ...on }: Props) {
  const { hideModal } = useModal();
  const title = translate(`${TEXTS}.title`);
  return (
    <InviteCard name={title} isLoading={isLoading} onClose={hideModal}>
      <InviteHeading
        icon="shopList_big"
        title={title}
        text={translate(`${TEXTS}.subtitle`, { name: invitation.name })}
      />
      <InviteButtons
        mainTx={`${TEXTS}.acceptButton`}
        onMain={on.onAccept}
        cancelTx={`${TEXTS}.cancelButton`}
        onCancel={on.onClose}
      />
    </InviteCard>
  );
}
