import { useEffect } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { timing } from "@/theme/timing";

const SLOT = 30;
const SOFT = { stiffness: 266.4, damping: 28, mass: 1 };
const LIVELY = { stiffness: 320.7, damping: 22, mass: 1 };

type Props = {
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
  resetAnimationKey?: string | number;
};

/**
 * The spinner on the online-shop side of the switch. It also turns while the e-mail sheet is open.
 */
export function AnimatedLoadingIndicator({ isOn = false, style, resetAnimationKey }: Props) {
  const isVisible = useAppSelector((state) => state.ecommerce.isVisible) || isOn;
  return (
    <View aria-hidden style={[styles.slot, isVisible && [style, styles.open]]}>
      {isVisible && <GrowingSpinner key={resetAnimationKey} />}
    </View>
  );
}

function GrowingSpinner() {
  const fade = useSharedValue(0);
  const scale = useSharedValue(0);
  const widthScale = useSharedValue(0);

  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      widthScale.set(withSpring(1, SOFT));
      fade.set(withTiming(1, { duration: timing.quick }));
      scale.set(withSpring(1, LIVELY));
    });
    return () => cancelAnimationFrame(frame);
  }, [fade, scale, widthScale]);

  const animated = useAnimatedStyle(() => ({
    opacity: fade.get(),
    transform: [
      { scale: scale.get() },
      { scaleX: widthScale.get() },
      { translateX: interpolate(widthScale.get(), [0, 1], [-SLOT / 2, 0]) },
    ],
  }));

  return (
    <Animated.View style={[styles.spinner, animated]}>
      <ActivityIndicator size="small" color={colors.palette.neutral100} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: { width: 0, alignItems: "center", justifyContent: "center", overflow: "hidden" },
  open: { width: SLOT },
  spinner: { width: SLOT },
});
