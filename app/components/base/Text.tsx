import type { ComponentProps } from "react";
import { Text as PlainText, StyleSheet, type TextStyle } from "react-native";
import { isRTL, type TextKey, type TextOptions, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const sizes = {
  xxl: { fontSize: 36, lineHeight: 44 },
  xl: { fontSize: 24, lineHeight: 34 },
  lg: { fontSize: 20, lineHeight: 32 },
  md: { fontSize: 18, lineHeight: 26 },
  sm: { fontSize: 16, lineHeight: 24 },
  xs: { fontSize: 14, lineHeight: 21 },
  xxs: { fontSize: 12, lineHeight: 18 },
} satisfies Record<string, TextStyle>;

const weights = {
  regular: { fontFamily: typography.primary.regular },
  medium: { fontFamily: typography.primary.medium },
  light: { fontFamily: typography.primary.light },
  italic: { fontFamily: typography.primary.italic },
  bold: { fontFamily: typography.primary.bold },
} satisfies Record<string, TextStyle>;

export const baseTextStyle = { ...sizes.sm, ...weights.regular, color: colors.text };

const presets = StyleSheet.create({
  default: baseTextStyle,
  bold: { ...baseTextStyle, ...weights.bold },
  heading: { ...baseTextStyle, ...sizes.xxl, ...weights.bold },
  subheading: { ...baseTextStyle, ...sizes.lg, ...weights.medium },
  formLabel: { ...baseTextStyle, ...weights.medium },
  formHelper: { ...baseTextStyle, ...sizes.sm, ...weights.regular },
});

export type TextProps = ComponentProps<typeof PlainText> & {
  preset?: keyof typeof presets;
  weight?: keyof typeof weights;
  size?: keyof typeof sizes;
  /** Wins over `text`, which wins over the children. */
  tx?: TextKey;
  txOptions?: TextOptions;
  text?: string;
};

export function Text({
  preset = "default",
  weight,
  size,
  tx,
  txOptions,
  text,
  style,
  children,
  ...others
}: TextProps) {
  return (
    <PlainText
      allowFontScaling={false}
      {...others}
      style={[
        isRTL && { writingDirection: "rtl" },
        presets[preset] ?? presets.default,
        weight && weights[weight],
        size && sizes[size],
        style,
      ]}
    >
      {(tx && translate(tx, txOptions)) || text || children}
    </PlainText>
  );
}
