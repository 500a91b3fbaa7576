import { StyleSheet } from "react-native";
import { NVLInput } from "@/components/kit/NVLInput";
import { InviteButtons } from "@/components/lists/InviteButtons";
import { InviteHeading } from "@/components/lists/InviteHeading";
import type { useModalInviteToList } from "@/screens/lists/invite/useModalInviteToList";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const digitsOf = (text: string) => text.replace(/\D/g, "");

type Props = { flow: ReturnType<typeof useModalInviteToList>; onClose: () => void };

export function InviteStepView({ flow, onClose }: Props) {
  const { step, preset, foundPerson, control, getButtonAction } = flow;
  const isPictureAlone = step === "notFound" || step === "error";
  return (
    <>
      <InviteHeading
        image={preset.image}
        icon={isPictureAlone ? undefined : preset.icon}
        title={translate(preset.title)}
        text={translate(preset.subtitle, { name: foundPerson?.name ?? "" })}
      />
      {preset.subtitleInput && (
        <NVLInput
          control={control}
          name="dni"
          labelTx={preset.subtitleInput}
          clean={digitsOf}
          autoComplete="off"
          autoFocus
          selectTextOnFocus
          keyboardType="number-pad"
          returnKeyType="done"
          onSubmitEditing={getButtonAction()}
          containerStyle={styles.field}
        />
      )}
      <InviteButtons
        mainTx={preset.buttonText}
        onMain={getButtonAction()}
        cancelTx={preset.cancelButton}
        onCancel={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { alignSelf: "stretch", marginTop: spacing.medium } });
