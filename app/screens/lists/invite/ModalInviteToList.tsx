import { InviteCard } from "@/components/lists/InviteCard";
import { InviteStepView } from "@/screens/lists/invite/InviteStepView";
import {
  type InviteProps,
  useModalInviteToList,
} from "@/screens/lists/invite/useModalInviteToList";
import { translate } from "@/texts/translate";

export function ModalInviteToList({ listId, onClose }: InviteProps) {
  const flow = useModalInviteToList({ listId, onClose });
  const title = translate(flow.preset.title);
  return (
    <InviteCard name={title} isLoading={flow.loading} onClose={onClose}>
      <InviteStepView flow={flow} onClose={onClose} />
    </InviteCard>
  );
}
