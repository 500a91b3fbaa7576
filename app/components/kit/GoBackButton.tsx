import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { useIsJustShown } from "@/components/kit/useIsJustShown";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = { onBackPress?: () => void; variant?: "blue" | "white" };

export function GoBackButton({ onBackPress, variant = "blue" }: Props) {
  const color = variant === "white" ? colors.palette.neutral100 : colors.palette.blue100;
  // The screen underneath has its "Volver" in the same place: a double tap would leave both.
  const isDeaf = useIsJustShown(useIsInFront());
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      hitSlop={spacing.small}
      onPress={onBackPress}
      style={[styles.row, isDeaf && styles.deaf]}
    >
      <Icon icon="chevronLeft" size={16} color={color} />
      <Text tx="common.goBack" style={typography.styles.bodyM("", color)} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.tiny },
  deaf: { pointerEvents: "none" },
});
