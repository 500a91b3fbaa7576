import { StyleSheet, TouchableOpacity } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export const CHIP_HEIGHT = 32;

/** A row of chips leaves this much above and below, where they still take a press. */
export const CHIP_SLOP = 6;

type Props = { text: string; LeftIcon?: string; onPress: () => void };

export function CustomVChip({ text, LeftIcon, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      hitSlop={{ top: CHIP_SLOP, bottom: CHIP_SLOP }}
      onPress={onPress}
      style={styles.chip}
    >
      {!!LeftIcon && <Image source={LeftIcon} contentFit="contain" style={styles.icon} />}
      <Text text={text} style={styles.text} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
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
