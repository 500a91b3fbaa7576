import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

export const savingsStyles = StyleSheet.create({
  card: {
    ...shadows.softMini,
    gap: spacing.small,
    padding: spacing.medium,
    borderRadius: spacing.medium,
    backgroundColor: palette.neutral100,
  },
  row: { flexDirection: "row", alignItems: "center", gap: spacing.small },
  text: { color: palette.grey900 },
  centred: { textAlign: "center", color: palette.grey900 },
  marked: { fontFamily: typography.primary.bold, color: palette.blue100 },
});
