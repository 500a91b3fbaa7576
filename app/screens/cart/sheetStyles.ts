import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { darkBlue100, grey800 } = colors.palette;

export const sheetStyles = StyleSheet.create({
  column: { gap: spacing.small },
  title: { ...typography.styles.h4("", darkBlue100), textAlign: "center" },
  text: { ...typography.styles.bodyS("", grey800), textAlign: "center" },
  picture: { width: 88, height: 88, alignSelf: "center" },
  spinner: { marginVertical: spacing.extraLarge },
});
