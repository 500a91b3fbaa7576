import { StyleSheet } from "react-native";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const { blue500, darkGrey100, grey800 } = colors.palette;

export const textStyles = StyleSheet.create({
  heading: typography.styles.BodyMBold("", darkGrey100),
  title: typography.styles.bodySBold("", darkGrey100),
  body: typography.styles.bodyS("", grey800),
  note: typography.styles.bodyXs("", grey800),
  link: { ...typography.styles.bodyS("", blue500), textDecorationLine: "underline" },
});
