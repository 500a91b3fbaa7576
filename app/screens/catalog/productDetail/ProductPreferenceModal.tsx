import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { TextField } from "@/components/base/TextField";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { useKeyboardHeight } from "@/components/kit/useKeyboardHeight";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { darkGrey100, grey100, grey300, grey700, grey800 } = colors.palette;

const MAX_LENGTH = 75;

type Props = { visible: boolean; onClose: () => void; onButtonPress: (note: string) => void };

/** Takes the shopper's wish for an assorted product, whose colour the shop picks. */
export function ProductPreferenceModal({ visible, onClose, onButtonPress }: Props) {
  const [note, setNote] = useState("");
  const { keyboardHeight } = useKeyboardHeight();

  function close() {
    Keyboard.dismiss();
    setNote("");
    onClose();
  }

  return (
    <BottomSheetModal
      visible={visible}
      onClose={close}
      title={translate("pdp.preferenceModalTitle")}
      subtitle={translate("pdp.preferenceModalDescription")}
      keyboardOffset={keyboardHeight}
      keyboardShouldPersistTaps="handled"
      buttons={[
        {
          title: translate("pdp.preferenceModalButtonLabel"),
          onPress: () => onButtonPress(note),
        },
      ]}
    >
      <Text tx="pdp.preferenceInputHelp" style={styles.help} />
      <View>
        <TextField
          accessibilityLabel={translate("pdp.preferenceInputHelp")}
          placeholderTx="pdp.preferenceInputPlaceholder"
          placeholderTextColor={grey700}
          autoComplete="off"
          multiline
          maxLength={MAX_LENGTH}
          value={note}
          onChangeText={setNote}
          style={styles.typed}
          inputWrapperStyle={styles.frame}
        />
        <Text text={`${note.length}/${MAX_LENGTH}`} style={styles.counter} />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  help: { ...typography.styles.bodyS("", grey800), marginBottom: spacing.extraSmall },
  typed: { color: darkGrey100 },
  frame: { height: Math.max(spacing.giant, verticalScale(120)), borderColor: grey300 },
  counter: {
    ...typography.styles.bodyXsBold("", grey800),
    position: "absolute",
    right: spacing.extraSmall,
    bottom: spacing.extraSmall,
    paddingHorizontal: spacing.tiny,
    backgroundColor: grey100,
  },
});
