import { StyleSheet } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  LayoutAnimationConfig,
  SlideInLeft,
  SlideInRight,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { EcommerceEmail } from "@/components/session/EcommerceEmail";
import { EcommerceError } from "@/components/session/EcommerceError";
import {
  type SheetScreen,
  useEcommerceNavigationContext,
} from "@/components/session/EcommerceNavigationProvider";
import { EmailExpired } from "@/components/session/EmailExpired";
import { EmailSelector } from "@/components/session/EmailSelector";
import { EmailSuccess } from "@/components/session/EmailSuccess";
import { EmailWaiting } from "@/components/session/EmailWaiting";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** The points by which a screen must be dragged to the right to go back. */
const LEAVES_AT = 100;

const screens: Record<SheetScreen, () => React.ReactNode> = {
  Email: EcommerceEmail,
  Error: EcommerceError,
  EmailSelector,
  EmailWaiting,
  EmailSuccess,
  EmailExpired,
};

export function EcommerceBottomSheetNavigator() {
  const { stack, canGoBack, isGoingBack, goBack } = useEcommerceNavigationContext();
  const name = stack.at(-1) ?? "Email";
  const Screen = screens[name];

  const dragged = useSharedValue(0);
  const follow = useAnimatedStyle(() => ({ transform: [{ translateX: dragged.get() }] }));
  const swipeBack = Gesture.Pan()
    .enabled(canGoBack)
    .activeOffsetX(20)
    .failOffsetX(-10)
    .failOffsetY([-10, 10])
    .runOnJS(true)
    .onUpdate(({ translationX }) => dragged.set(Math.max(0, translationX)))
    .onEnd(({ translationX }) => {
      const isLeaving = translationX > LEAVES_AT;
      dragged.set(isLeaving ? 0 : withTiming(0));
      if (isLeaving) goBack();
    });

  return (
    <GestureDetector gesture={swipeBack} touchAction="pan-y">
      <Animated.View style={[styles.stack, follow]}>
        <LayoutAnimationConfig skipEntering>
          <Animated.View
            key={`${stack.length} ${name}`}
            entering={isGoingBack ? SlideInLeft : SlideInRight}
            style={styles.card}
          >
            <Screen />
          </Animated.View>
        </LayoutAnimationConfig>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  card: {
    flex: 1,
    paddingHorizontal: spacing.medium,
    backgroundColor: colors.palette.neutral100,
  },
});
