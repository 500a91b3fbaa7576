import { Slider } from "@miblanchard/react-native-slider";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { Thumb } from "@/screens/catalog/filter/Thumb";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey100, grey200 } = colors.palette;

const TOUCH = { width: spacing.semiHugeXl, height: spacing.semiHugeXl };

/** At most this many key presses, or swipes of a screen reader, move a thumb from end to end. */
const KEY_STEPS = 20;

type Props = {
  min: number;
  max: number;
  valueMin?: number;
  valueMax?: number;
  /** Not called during a drag. */
  onChange: (low: number, high: number) => void;
};

export function PriceRangeSlider({ min, max: wantedMax, valueMin, valueMax, onChange }: Props) {
  const max = Math.max(wantedMax, min + 1);
  const [dragged, setDragged] = useState<number[] | null>(null);
  const low = dragged?.[0] ?? clamp(valueMin ?? min, min, max);
  const high = dragged?.[1] ?? clamp(valueMax ?? max, min, max);

  function release([from = low, to = high]: number[]) {
    setDragged(null);
    onChange(from, to);
  }

  function nudge(thumb: number, direction: number) {
    const by = direction * Math.ceil((max - min) / KEY_STEPS);
    if (thumb === 0) onChange(clamp(low + by, min, high - 1), high);
    else onChange(low, clamp(high + by, low + 1, max));
  }

  return (
    <View style={styles.block}>
      <View aria-hidden style={styles.labels}>
        <Text text={`$${low}`} style={styles.label} />
        <Text text={`$${high}`} style={styles.label} />
      </View>
      <Slider
        minimumValue={min}
        maximumValue={max}
        step={1}
        value={[low, high]}
        onValueChange={setDragged}
        onSlidingComplete={release}
        thumbTouchSize={TOUCH}
        minimumTrackTintColor={blue100}
        maximumTrackTintColor={grey200}
        trackStyle={styles.rail}
        renderThumbComponent={(thumb) => (
          <Thumb
            label={thumb === 0 ? "plp-filter.labels.minPrice" : "plp-filter.labels.maxPrice"}
            min={min}
            max={max}
            value={thumb === 0 ? low : high}
            onNudge={(direction) => nudge(thumb, direction)}
          />
        )}
      />
    </View>
  );
}

function clamp(value: number, least: number, most: number): number {
  return Math.max(least, Math.min(value, most));
}

const styles = StyleSheet.create({
  // Keeps the thumbs away from the screen's edges, where a drag opens the previous screen.
  block: {
    flex: 1,
    height: spacing.largest,
    justifyContent: "center",
    marginHorizontal: spacing.small,
  },
  labels: { flexDirection: "row", justifyContent: "space-between" },
  label: typography.styles.bodySBold("", darkGrey100),
  rail: { height: 6, borderRadius: 3 },
});
