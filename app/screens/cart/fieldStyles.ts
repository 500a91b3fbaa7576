import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { grey300, grey800, neutral100 } = colors.palette;

export const fieldStyles = StyleSheet.create({
  frame: {
    height: spacing.huge,
    alignItems: "center",
    borderColor: grey300,
    borderRadius: spacing.extraSmall,
    backgroundColor: neutral100,
  },
  helper: { ...typography.styles.bodyXs("", grey800), marginTop: spacing.tiny },
  error: { ...typography.styles.bodyXs("", colors.palette.error), marginTop: spacing.tiny },
});
