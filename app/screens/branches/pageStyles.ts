import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export const pageStyles = StyleSheet.create({
  fill: { flex: 1 },
  padded: { padding: spacing.medium, gap: spacing.small },
  strong: { color: colors.palette.grey900 },
  /** `marginTop` keeps the buttons at the bottom of pages that are shorter than the screen. */
  buttons: { marginTop: "auto", paddingTop: spacing.medium, gap: spacing.tiny },
  wide: { width: "100%" },
  linkAtEnd: { alignSelf: "flex-end", marginTop: 0 },
});
