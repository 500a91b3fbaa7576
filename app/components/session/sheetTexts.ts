import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

export const sheetTexts = StyleSheet.create({
  title: {
    textAlign: "center",
    fontFamily: typography.primary.bold,
    fontSize: 18,
    lineHeight: 26,
    color: colors.palette.blue100,
  },
  body: { textAlign: "center", fontSize: 14, lineHeight: 21 },
});
