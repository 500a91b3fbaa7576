import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** Shared by a list's card and its placeholder, so that they are the same size. */
export const cardStyles = StyleSheet.create({
  card: {
    flexDirection: "row",
    borderWidth: 1,
    borderColor: colors.palette.grey200,
    borderRadius: spacing.extraSmall,
  },
  body: { flex: 1, gap: spacing.tiny, padding: spacing.small, paddingRight: 0 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: spacing.tiny },
});
