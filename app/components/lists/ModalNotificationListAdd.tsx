import { InviteButtons } from "@/components/lists/InviteButtons";
import { InviteCard } from "@/components/lists/InviteCard";
import { InviteHeading } from "@/components/lists/InviteHeading";
import { translate } from "@/texts/translate";

const TEXTS = "shoppingList.modals.notificationInviteList";

type Props = {
  /** `name` is that of the administrator who invites. */
  invitation: { id: string; name: string };
  isLoading: boolean;
  onAccept: () => void;
  onReject: () => void;
  /** Closes it without an answer. */
  onClose: () => void;
};

export function ModalNotificationListAdd({ invitation, isLoading, ...on }: Props) {
  const title = translate(`${TEXTS}.title`);
  return (
    <InviteCard name={title} isLoading={isLoading} onClose={on.onClose}>
      <InviteHeading
        icon="shopList_big"
        title={title}
        text={translate(`${TEXTS}.subtitle`, { name: invitation.name })}
      />
      <InviteButtons
        mainTx={`${TEXTS}.acceptButton`}
        onMain={on.onAccept}
        cancelTx={`${TEXTS}.cancelButton`}
        onCancel={on.onReject}
      />
    </InviteCard>
  );
}
