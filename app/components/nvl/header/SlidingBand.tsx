import type { ComponentProps } from "react";
import Animated, { type CSSAnimationProperties, cubicBezier } from "react-native-reanimated";
import { SubHeaderContainer } from "@/components/kit/SubHeaderContainer";

const slideIn: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateY: -76 }] },
    to: { transform: [{ translateY: 0 }] },
  },
  animationDuration: 350,
  // The same curve as `Easing.out(Easing.cubic)`.
  animationTimingFunction: cubicBezier(1 / 3, 1, 2 / 3, 1),
};

/** The band below a screen's header, which slides out from behind that header. */
export function SlidingBand(props: ComponentProps<typeof SubHeaderContainer>) {
  return (
    <Animated.View style={[{ zIndex: -1 }, slideIn]}>
      <SubHeaderContainer {...props} />
    </Animated.View>
  );
}
