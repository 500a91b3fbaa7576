import { StyleSheet, View } from "react-native";
import { NVLButton } from "@/components/nvl/NVLButton";
import type { TextKey } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

type Props = {
  mainTx: TextKey;
  onMain?: () => void;
  cancelTx: TextKey;
  onCancel: () => void;
  isIrreversible?: boolean;
};

export function InviteButtons({ mainTx, onMain, cancelTx, onCancel, isIrreversible }: Props) {
  return (
    <View style={styles.buttons}>
      <NVLButton
        tx={mainTx}
        disabled={!onMain}
        isIrreversible={isIrreversible}
        onPress={onMain}
        style={styles.button}
      />
      <NVLButton
        preset="ghost"
        tx={cancelTx}
        isIrreversible={isIrreversible}
        onPress={onCancel}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: "stretch", gap: spacing.tiny, marginTop: spacing.mediumLarge },
  button: { width: "100%" },
});
