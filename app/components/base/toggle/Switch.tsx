import { StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import {
  type ControlProps,
  colorFor,
  controlStyles,
  useFade,
  useProgress,
} from "@/components/base/toggle/control";
import { SwitchAccessibilityLabel } from "@/components/base/toggle/SwitchAccessibilityLabel";
import { colors } from "@/theme/colors";

const { palette } = colors;

const KNOB = 24;
const PADDING = 4;

export function Switch({
  outerStyle,
  innerStyle,
  detailStyle,
  switchAccessibilityMode,
  ...state
}: ControlProps) {
  const fade = useFade(state.on);
  const progress = useProgress(state.on);
  const inner = StyleSheet.flatten(innerStyle) ?? {};
  const detail = StyleSheet.flatten(detailStyle) ?? {};
  const width = numberOr(KNOB, detail.width);
  const height = numberOr(KNOB, detail.height);
  const start = numberOr(PADDING, inner.paddingStart || inner.paddingLeft);
  const end = numberOr(PADDING, inner.paddingEnd || inner.paddingRight);

  const slide = useAnimatedStyle(() => ({
    left: `${progress.get() * 100}%`,
    marginLeft: interpolate(progress.get(), [0, 1], [start, -width - end]),
  }));

  const track = colorFor(state, {
    disabled: palette.neutral400,
    error: colors.errorBackground,
    otherwise: palette.neutral300,
  });
  const fill = colorFor(state, {
    disabled: colors.transparent,
    error: colors.errorBackground,
    otherwise: palette.secondary500,
  });
  const given = state.on ? detail.backgroundColor : inner.backgroundColor;
  const mark = colorFor(state, {
    disabled: palette.neutral600,
    error: colors.error,
    otherwise: given ?? (state.on ? palette.neutral100 : palette.secondary500),
  });

  return (
    <View style={[controlStyles.frame, styles.track, { backgroundColor: track }, outerStyle]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: fill }, innerStyle, fade]}
      />
      {switchAccessibilityMode && (
        <SwitchAccessibilityLabel on={state.on} mode={switchAccessibilityMode} color={mark} />
      )}
      <Animated.View
        style={[
          styles.knob,
          detailStyle,
          { width, height, backgroundColor: given ?? knobColor(state) },
          slide,
        ]}
      />
    </View>
  );
}

function knobColor({ on, isDisabled, isError }: ControlProps) {
  if (isError && (on || !isDisabled)) return colors.error;
  if (isDisabled) return palette.neutral600;
  return on ? palette.neutral100 : palette.neutral200;
}

function numberOr(otherwise: number, size: unknown) {
  return typeof size === "number" && size !== 0 ? size : otherwise;
}

const styles = StyleSheet.create({
  track: { width: 56, height: 32, borderRadius: 16, borderWidth: 0, justifyContent: "center" },
  knob: { position: "absolute", borderRadius: 12 },
});
