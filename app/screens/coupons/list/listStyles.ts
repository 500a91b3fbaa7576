import { StyleSheet } from "react-native";
import { footerHeight } from "@/routes/tabBarSizes";
import { spacing } from "@/theme/spacing";

export const listStyles = StyleSheet.create({
  /** The lists scroll behind the tab bar: `content`, not the frame, leaves room for the bar. */
  frame: { flex: 1, paddingBottom: 0 },
  content: { flexGrow: 1, paddingBottom: footerHeight + spacing.extraLarge },
  item: { paddingTop: spacing.large, paddingHorizontal: spacing.medium },
});
