import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { checkboxBackground, grey300, neutral100 } = colors.palette;

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  label: string;
  disabled?: boolean;
};

export function CustomVCheckBox({ value, onValueChange, label, disabled }: Props) {
  return (
    <Pressable
      aria-checked={value}
      disabled={disabled}
      onPress={() => onValueChange(!value)}
      role="checkbox"
      style={styles.row}
    >
      <View style={[styles.box, value && styles.ticked]}>
        {value && <Icon icon="check" color={neutral100} size={16} />}
      </View>
      <Text style={typography.styles.bodyM()}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    minHeight: spacing.semiHugeXl,
  },
  box: {
    width: 22,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderColor: grey300,
    borderRadius: spacing.tiny,
  },
  ticked: { borderColor: checkboxBackground, backgroundColor: checkboxBackground },
});
