import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100 } = colors.palette;

export function FilterSortButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      hitSlop={spacing.tiny}
      onPress={onPress}
      style={styles.button}
    >
      <Icon icon="filter" size={spacing.mediumLarge} color={blue100} />
      <Text tx="plp-filter.header.title" style={styles.label} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    paddingHorizontal: spacing.mediumSmall,
    borderWidth: 1,
    borderColor: blue100,
    borderRadius: spacing.extraSmall,
  },
  label: typography.styles.bodyS("", blue100),
});
