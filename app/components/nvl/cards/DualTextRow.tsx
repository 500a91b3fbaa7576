import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import type { TextKey, TextOptions } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = {
  textLeft?: string;
  txLeft?: TextKey;
  txLeftOption?: TextOptions;
  weightLeft?: TextProps["weight"];
  leftTextStyle?: StyleProp<TextStyle>;
  textRight?: string;
  txRight?: TextKey;
  txRightOption?: TextOptions;
  weightRight?: TextProps["weight"];
  rightTextStyle?: StyleProp<TextStyle>;
  bgColor?: string | null;
  style?: StyleProp<ViewStyle>;
};

export function DualTextRow({
  textLeft,
  txLeft,
  txLeftOption,
  weightLeft,
  leftTextStyle,
  textRight,
  txRight,
  txRightOption,
  weightRight,
  rightTextStyle,
  bgColor = colors.palette.grey100,
  style,
}: Props) {
  return (
    <View style={[styles.row, bgColor !== null && { backgroundColor: bgColor }, style]}>
      <Text
        tx={txLeft}
        txOptions={txLeftOption}
        text={textLeft}
        weight={weightLeft}
        style={[styles.left, leftTextStyle, styles.text]}
      />
      <Text
        tx={txRight}
        txOptions={txRightOption}
        text={textRight}
        weight={weightRight}
        style={[styles.right, rightTextStyle, styles.text, styles.rightText]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: spacing.medium,
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.medium,
  },
  text: { fontSize: 14 },
  left: { maxWidth: "60%", color: colors.palette.grey800 },
  right: { flexShrink: 1, textAlign: "right" },
  rightText: { color: colors.palette.grey900 },
});
