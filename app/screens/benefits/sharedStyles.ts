import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

const { blue100, blue200, grey200, grey900, neutral100 } = colors.palette;

export const shared = StyleSheet.create({
  page: {
    gap: spacing.medium,
    paddingTop: spacing.large,
    paddingBottom: spacing.large,
    paddingHorizontal: spacing.medium,
  },
  inset: { marginHorizontal: spacing.medium },
  slider: { gap: spacing.small, paddingVertical: spacing.small, paddingHorizontal: spacing.medium },
  row: { flexDirection: "row", alignItems: "center", gap: spacing.extraSmall },
  card: {
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.small,
    backgroundColor: neutral100,
    ...shadows.softMini,
  },
  fill: { flex: 1 },
  centred: { textAlign: "center" },
  blue: { color: blue100 },
  /** Dark enough for text on pale blue. */
  darkBlue: { color: blue200 },
  dark: { color: grey900 },
  white: { color: neutral100 },
});
