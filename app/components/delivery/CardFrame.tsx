import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, neutral100 } = colors.palette;

type Props = TouchableOpacityProps & { selected?: boolean };

/** One of several cards, of which the customer chooses one. */
export function CardFrame({ selected = false, style, ...others }: Props) {
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      aria-checked={selected}
      role="radio"
      style={[styles.frame, selected && styles.selected, style]}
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
  // The border grows inwards, so that nothing moves.
  selected: { padding: spacing.medium - 1, borderWidth: 2, borderColor: blue100 },
});
