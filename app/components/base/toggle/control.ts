import { useEffect } from "react";
import {
  type ColorValue,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { IconName } from "@/components/base/Icon";
import { colors } from "@/theme/colors";

const { palette } = colors;

type State = { on: boolean; isDisabled: boolean; isError: boolean };

export type ControlProps = State & {
  outerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  detailStyle?: StyleProp<ImageStyle>;
  checkboxIcon?: IconName;
  customStyle?: boolean;
  switchAccessibilityMode?: "text" | "icon";
};

export function colorFor<Color extends ColorValue>(
  { isDisabled, isError }: Omit<State, "on">,
  { disabled, error, otherwise }: { disabled: Color; error: Color; otherwise: Color },
) {
  if (isDisabled) return disabled;
  return isError ? error : otherwise;
}

export function frameColors(state: State) {
  return {
    backgroundColor: colorFor(state, {
      disabled: palette.neutral400,
      error: colors.errorBackground,
      otherwise: palette.neutral200,
    }),
    borderColor: colorFor(state, {
      disabled: palette.neutral400,
      error: colors.error,
      otherwise: state.on ? palette.secondary500 : palette.neutral800,
    }),
  };
}

export function useProgress(on: boolean) {
  const target = on ? 1 : 0;
  const progress = useSharedValue(target);
  useEffect(() => progress.set(withTiming(target)), [progress, target]);
  return progress;
}

export function useFade(on: boolean) {
  const opacity = useProgress(on);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

export const controlStyles = StyleSheet.create({
  frame: {
    width: 24,
    height: 24,
    borderWidth: 2,
    flexGrow: 0,
    flexShrink: 0,
    overflow: "hidden",
  },
  inner: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
});
