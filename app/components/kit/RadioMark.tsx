import { StyleSheet, View } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function RadioMark({ isSelected }: { isSelected: boolean }) {
  return <View style={[styles.circle, isSelected && styles.selected]} />;
}

const styles = StyleSheet.create({
  circle: {
    width: spacing.large,
    height: spacing.large,
    borderWidth: 1,
    borderColor: colors.palette.grey600,
    borderRadius: spacing.small,
  },
  selected: { borderWidth: spacing.extraSmall, borderColor: colors.palette.blue100 },
});
