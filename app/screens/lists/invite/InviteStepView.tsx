import { StyleSheet } from "react-native";
import type { IconName } from "@/components/base/Icon";
import { NVLInput } from "@/components/kit/NVLInput";
import { InviteButtons } from "@/components/lists/InviteButtons";
import { InviteHeading } from "@/components/lists/InviteHeading";
import type { InviteStep, useModalInviteToList } from "@/screens/lists/invite/useModalInviteToList";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const ICONS: Record<InviteStep, IconName | undefined> = {
  addMember: "user",
  confirm: "user",
  notFound: undefined,
  selfInvite: "alertTriangle",
  alreadyInList: "alertTriangle",
  pendingInvitation: "alertTriangle",
  max_user_list: "alertTriangle",
};

const digitsOf = (text: string) => text.replace(/\D/g, "");

type Props = { flow: ReturnType<typeof useModalInviteToList>; onClose: () => void };

export function InviteStepView({ flow, onClose }: Props) {
  const { step, foundPerson, control, onMain } = flow;
  const texts = `shoppingList.modals.${step}` as const;
  return (
    <>
      <InviteHeading
        icon={ICONS[step]}
        title={translate(`${texts}.title`)}
        text={translate(`${texts}.subtitle`, { name: foundPerson?.name ?? "" })}
      />
      {step === "addMember" && (
        <NVLInput
          control={control}
          name="dni"
          labelTx="shoppingList.modals.addMember.subtitleInput"
          clean={digitsOf}
          autoComplete="off"
          autoFocus
          selectTextOnFocus
          keyboardType="number-pad"
          returnKeyType="done"
          onSubmitEditing={onMain}
          containerStyle={styles.field}
        />
      )}
      <InviteButtons
        mainTx={`${texts}.buttonText`}
        onMain={onMain}
        cancelTx={`${texts}.cancelButton`}
        onCancel={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { alignSelf: "stretch", marginTop: spacing.medium } });
