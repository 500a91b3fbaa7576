import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey200, grey200, grey800 } = colors.palette;

export const shared = StyleSheet.create({
  heading: typography.styles.BodyMBold("", darkGrey200),
  strong: typography.styles.bodySBold("", darkGrey200),
  body: typography.styles.bodyM("", darkGrey200),
  detail: typography.styles.bodyS("", grey800),
  action: typography.styles.bodySBold("", blue100),
  error: typography.styles.bodyS("", colors.error),
  centred: { textAlign: "center" },
  fill: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", gap: spacing.small },
  pressableRow: {
    minHeight: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
  },
  stack: { gap: spacing.extraSmall },
  block: { gap: spacing.small, padding: spacing.medium },
  lineAbove: { borderTopWidth: 1, borderColor: grey200 },
});
