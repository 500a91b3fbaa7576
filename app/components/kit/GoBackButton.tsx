import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = { onBackPress?: () => void; variant?: "blue" | "white" };

export function GoBackButton({ onBackPress, variant = "blue" }: Props) {
  const color = variant === "white" ? colors.palette.neutral100 : colors.palette.blue100;
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      hitSlop={spacing.small}
      onPress={onBackPress}
      style={styles.row}
    >
      <Icon icon="chevronLeft" size={16} color={color} />
      <Text tx="common.goBack" style={typography.styles.bodyM("", color)} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.tiny },
});
