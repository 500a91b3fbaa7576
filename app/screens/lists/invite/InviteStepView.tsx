import { StyleSheet } from "react-native";
import { NVLInput } from "@/components/kit/NVLInput";
import { InviteButtons } from "@/components/lists/InviteButtons";
import { InviteHeading } from "@/components/lists/InviteHeading";
import type { useModalInviteToList } from "@/screens/lists/invite/useModalInviteToList";
import { translate } from "@/texts/translate";
import { height } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

const digitsOf = (text: string) => text.replace(/\D/g, "");

/** On low phones, a picture above the field would push the button behind the keyboard. */
const HAS_ROOM_WHILE_TYPING = height >= 700;

type Props = { flow: ReturnType<typeof useModalInviteToList>; onClose: () => void };

export function InviteStepView({ flow, onClose }: Props) {
  const { step, preset, foundPerson, control, getButtonAction } = flow;
  const isPictureAlone = step === "notFound" || step === "error";
  return (
    <>
      <InviteHeading
        hasPicture={!preset.subtitleInput || HAS_ROOM_WHILE_TYPING}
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
