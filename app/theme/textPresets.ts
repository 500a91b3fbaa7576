import { colors } from "@/theme/colors";
import { fonts } from "@/theme/fonts";

export const Weight = {
  REGULAR: "regular",
  SEMI_BOLD: "semi_bold",
  BOLD: "bold",
  LIGHT: "light",
} as const;

export type Weight = (typeof Weight)[keyof typeof Weight];

export const WeightMap = {
  regular: fonts.ubuntu.regular,
  semi_bold: fonts.ubuntu.medium,
  bold: fonts.ubuntu.bold,
  light: fonts.ubuntu.light,
};

type TypographyOptions = { weight?: Weight; size: number; height?: number; color?: string };

export function typographyStyle({
  weight = Weight.REGULAR,
  size,
  height = size * 1.2,
  color = colors.palette.neutral900,
}: TypographyOptions) {
  return { fontFamily: WeightMap[weight], fontSize: size, lineHeight: height, color };
}

function preset(size: number, height: number | undefined, defaultWeight: Weight) {
  return (weight?: Weight | "", color?: string) =>
    typographyStyle({ weight: weight || defaultWeight, size, height, color });
}

export const H2 = preset(32, 32, Weight.BOLD);
export const Title = preset(24, 24, Weight.BOLD);
export const H3 = preset(24, 32, Weight.REGULAR);
export const H3Bold = preset(24, 32, Weight.BOLD);
export const H4 = preset(20, 24, Weight.BOLD);
export const N = preset(14, undefined, Weight.REGULAR);
export const BodyM = preset(16, 24, Weight.REGULAR);
export const BodyMBold = preset(16, 24, Weight.BOLD);
export const BodyMLight = preset(16, 24, Weight.LIGHT);
export const BodyS = preset(14, 20, Weight.REGULAR);
export const BodySBold = preset(14, 20, Weight.BOLD);
export const BodySLight = preset(14, 20, Weight.LIGHT);
export const BodyXS = preset(12, 16, Weight.REGULAR);
export const BodyXSBold = preset(12, 20, Weight.BOLD);
export const BodyXSLight = preset(12, 16, Weight.LIGHT);
export const BodyXXS = preset(10, 14, Weight.REGULAR);

const smallestBold = preset(10, 14, Weight.BOLD);

export function BodyXXSBold(weight?: Weight | "", color?: string) {
  return {
    ...smallestBold(weight, color),
    letterSpacing: 0,
    textAlignVertical: "center" as const,
  };
}
