import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export const pageStyles = StyleSheet.create({
  fill: { flex: 1 },
  /**
   * `RoundedContent` sets a `paddingBottom` that would win over `padding`, so this style sets both.
   */
  padded: { padding: spacing.medium, paddingBottom: spacing.medium, gap: spacing.medium },
  blue: { color: colors.palette.blue100 },
  dark: { color: colors.palette.grey900 },
  wide: { width: "100%" },
  centred: { flexGrow: 1, justifyContent: "center", paddingVertical: spacing.large },
});
