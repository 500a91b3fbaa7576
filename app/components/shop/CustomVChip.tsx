import type { ImageProps } from "expo-image";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Image } from "@/components/base/Image";
import { Text, type TextProps } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export const CHIP_HEIGHT = 32;

/**
 * The area that reacts to a press is higher than the chip, by this much above and below. A row of
 * chips keeps that room free.
 */
export const CHIP_SLOP = 6;

type Props = Pick<TextProps, "text" | "tx" | "txOptions"> & {
  LeftIcon?: ImageProps["source"];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CustomVChip({ LeftIcon, onPress, style, textStyle, ...text }: Props) {
  const content = (
    <>
      {!!LeftIcon && <Image source={LeftIcon} contentFit="contain" style={styles.icon} />}
      <Text {...text} style={[styles.text, textStyle]} />
    </>
  );
  if (!onPress) return <View style={[styles.chip, style]}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      hitSlop={{ top: CHIP_SLOP, bottom: CHIP_SLOP }}
      onPress={onPress}
      style={[styles.chip, style]}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: "flex-start",
    height: CHIP_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: colors.palette.grey150,
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: colors.background,
  },
  icon: { width: 24, height: 24, marginLeft: -spacing.tiny },
  text: { ...typography.styles.bodySLight(), lineHeight: 15 },
});
