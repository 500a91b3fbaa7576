import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export const pageStyles = StyleSheet.create({
  fill: { flex: 1 },
  padded: { padding: spacing.medium, gap: spacing.small },
  strong: { color: colors.palette.grey900 },
  /** Buttons at the foot of a page that may be shorter than the screen. */
  buttons: { marginTop: "auto", paddingTop: spacing.medium, gap: spacing.tiny },
  wide: { width: "100%" },
  linkAtEnd: { alignSelf: "flex-end", marginTop: 0 },
});
