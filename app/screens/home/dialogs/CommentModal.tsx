import { useForm } from "react-hook-form";
import { Keyboard, Pressable, StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { NVLInput } from "@/components/kit/NVLInput";
import { RateCard } from "@/screens/home/dialogs/RateCard";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { height } from "@/theme/scale";
import { commentAndNoUrlRegexAlternative } from "@/utils/formPatterns";

type Props = {
  mainTx?: TextKey;
  secondaryTx?: TextKey;
  mainButtonTx?: TextKey;
  onSubmit: (comment: string) => void;
  onClose: () => void;
};

export function CommentModal({
  mainTx = "modal.badRate.title",
  secondaryTx = "modal.badRate.subtitle",
  mainButtonTx = "modal.badRate.mainButton",
  onSubmit,
  onClose,
}: Props) {
  const { control, handleSubmit } = useForm({ defaultValues: { comment: "" } });
  const send = handleSubmit(({ comment }) => onSubmit(comment));
  return (
    <RateCard
      title={translate(mainTx)}
      buttonTx={mainButtonTx}
      onSend={() => send()}
      onClose={onClose}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss}>
        <Text tx={secondaryTx} size="xs" style={styles.subtitle} />
      </Pressable>
      <NVLInput
        control={control}
        name="comment"
        isRequired
        pattern={commentAndNoUrlRegexAlternative}
        multiline
        accessibilityLabel={translate("feedbackScreen.comment")}
        labelTx="feedbackScreen.characterLimit"
        placeholderTx="feedbackScreen.comment"
        errorMessageTx="feedbackScreen.errorCommentAlternative"
        errorMessageStyle={styles.error}
        maxCount={250}
        counterPosition="below"
        containerStyle={styles.field}
        inputWrapperStyle={styles.frame}
      />
    </RateCard>
  );
}

const styles = StyleSheet.create({
  subtitle: { textAlign: "center" },
  field: { alignSelf: "stretch" },
  /** On low phones, a higher field would push the button behind the keyboard. */
  frame: { height: height < 650 ? 80 : 112 },
  error: { color: colors.error },
});
