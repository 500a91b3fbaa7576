import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export const secondaryStyles = StyleSheet.create({
  card: {
    minHeight: 76,
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: spacing.small,
    paddingHorizontal: spacing.medium,
    borderRadius: 12,
    backgroundColor: colors.palette.blue100,
  },
  texts: { flex: 1, gap: spacing.tiny },
  row: { flexDirection: "row", alignItems: "center", gap: spacing.extraSmall },
  text: { color: colors.palette.neutral100 },
  fitting: { flexShrink: 1 },
});
