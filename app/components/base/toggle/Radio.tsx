import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import {
  type ControlProps,
  colorFor,
  controlStyles,
  frameColors,
  useFade,
} from "@/components/base/toggle/control";
import { colors } from "@/theme/colors";

const { palette } = colors;

export function Radio({ outerStyle, innerStyle, detailStyle, ...state }: ControlProps) {
  const fade = useFade(state.on);
  const fill = colorFor(state, {
    disabled: colors.transparent,
    error: colors.errorBackground,
    otherwise: palette.neutral100,
  });
  const dot = colorFor(state, {
    disabled: palette.neutral600,
    error: colors.error,
    otherwise: palette.secondary500,
  });
  return (
    <View style={[controlStyles.frame, styles.round, frameColors(state), outerStyle]}>
      <Animated.View style={[controlStyles.inner, { backgroundColor: fill }, innerStyle, fade]}>
        <View style={[styles.dot, { backgroundColor: dot }, detailStyle]} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  round: { borderRadius: 12 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
