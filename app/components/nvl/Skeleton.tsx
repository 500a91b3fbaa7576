import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { colors } from "@/theme/colors";
import { fromLeft } from "@/theme/gradients";

const HOLD = 800;
const SWEEP = 1000;

type Props = {
  height?: DimensionValue;
  width?: DimensionValue;
  borderRadius?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function Skeleton({
  height,
  width = "100%",
  borderRadius = 100,
  backgroundColor = colors.palette.neutral150,
  style,
}: Props) {
  const [measured, setMeasured] = useState(0);
  return (
    <View
      style={[styles.box, { height, width, borderRadius, backgroundColor }, style]}
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
    >
      {measured > 0 && <Shine key={measured} end={measured * 0.75} />}
    </View>
  );
}

function Shine({ end }: { end: number }) {
  const offset = useSharedValue(-end);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    const sweep = withTiming(end, { duration: SWEEP, easing: Easing.linear });
    offset.set(withRepeat(withDelay(HOLD, sweep), -1));
    return () => cancelAnimation(offset);
  }, [end, offset]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, moved]}>
      <LinearGradient
        colors={colors.skeletonGradient}
        {...fromLeft}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
