import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function EditButton({ label, onPress }: { label: TextKey; onPress: () => void }) {
  return (
    <Icon
      accessibilityLabel={translate(label)}
      icon="pencil"
      size={20}
      color={colors.palette.blue100}
      onPress={onPress}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { padding: spacing.small, marginEnd: -spacing.small },
});
