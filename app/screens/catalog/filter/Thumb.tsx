import { StyleSheet, View } from "react-native";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

const DIRECTIONS: Partial<Record<string, number>> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowLeft: -1,
};

type Props = {
  label: TextKey;
  min: number;
  max: number;
  value: number;
  /** A step by keyboard or screen reader: 1 up, -1 down. */
  onNudge: (direction: number) => void;
};

export function Thumb({ label, min, max, value, onNudge }: Props) {
  function act(name: string) {
    const direction = DIRECTIONS[name];
    if (direction) onNudge(direction);
  }
  const inBrowser = { onKeyDown: ({ key }: { key: string }) => act(key) };
  return (
    <View
      {...inBrowser}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      aria-label={translate(label)}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={`$${value}`}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) => act(nativeEvent.actionName)}
      style={styles.thumb}
    />
  );
}

const styles = StyleSheet.create({
  thumb: {
    width: spacing.mediumLarge,
    height: spacing.mediumLarge,
    borderWidth: 2,
    borderColor: colors.palette.blue100,
    borderRadius: spacing.mediumSmall,
    backgroundColor: colors.background,
  },
});
