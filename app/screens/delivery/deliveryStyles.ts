import { StyleSheet } from "react-native";
import { spacing } from "@/theme/spacing";

export const deliveryStyles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { gap: spacing.medium, paddingVertical: spacing.medium },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: spacing.medium },
  map: { borderRadius: spacing.small, overflow: "hidden" },
});
