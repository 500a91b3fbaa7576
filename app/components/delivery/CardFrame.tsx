import type { StyleProp } from "react-native";
import { Pressable, type PressableProps, StyleSheet, type ViewStyle } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, neutral100 } = colors.palette;

type Props = Omit<PressableProps, "style"> & { selected?: boolean; style?: StyleProp<ViewStyle> };

export function CardFrame({ selected = false, style, ...others }: Props) {
  return (
    <Pressable
      aria-checked={selected}
      role="radio"
      style={({ pressed }) => [
        styles.frame,
        selected && styles.selected,
        pressed && styles.pressed,
        style,
      ]}
      {...others}
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    padding: spacing.medium,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.extraSmall,
    backgroundColor: neutral100,
  },
  // Less padding makes up for the thicker border, so that nothing moves.
  selected: { padding: spacing.medium - 1, borderWidth: 2, borderColor: blue100 },
  pressed: { opacity: 0.7 },
});
