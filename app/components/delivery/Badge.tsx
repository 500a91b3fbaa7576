import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, neutral100 } = colors.palette;

type Props = {
  children: string;
  /** "default" fills the upper left corner of its card. */
  variant?: "default" | "outline";
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function Badge({ children, variant = "default", style, textStyle }: Props) {
  const color = variant === "outline" ? blue100 : neutral100;
  return (
    <View style={[styles.badge, styles[variant], style]}>
      <Text numberOfLines={1} style={[typography.styles.bodyXsBold("", color), textStyle]}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: "flex-start", maxWidth: "100%", paddingHorizontal: spacing.extraSmall },
  // Negative margins keep the badge in place: with an absolute position, the thicker border of a
  // chosen card would move it.
  default: {
    marginTop: -spacing.medium - 1,
    marginLeft: -spacing.medium - 1,
    marginBottom: spacing.extraSmall,
    borderTopLeftRadius: spacing.extraSmall,
    borderBottomRightRadius: spacing.extraSmall,
    backgroundColor: blue100,
  },
  outline: { borderWidth: 1, borderColor: blue100, borderRadius: spacing.small },
});
