import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { CartProductCard } from "@/components/cart/CartProductCard";
import { type CartRow, REVEAL } from "@/components/cart/types";
import { colors } from "@/theme/colors";
import { width } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { deleteButtonBackground, neutral100 } = colors.palette;

const SHOWS_BACKGROUND = -20;
const SWIPE_THRESHOLD = -100;
const DELETE_THRESHOLD = -150;
const OUT_OF_SIGHT = -Math.max(400, width);
const TIMING_CONFIG = { duration: 250 };
const SPRING_CONFIG = { damping: 15, stiffness: 120, mass: 0.5 };

type Props = CartRow & { onDelete?: () => void; phase?: number };

export function SwipeableCartProductCard({ onDelete, phase = REVEAL.prices, ...row }: Props) {
  const { id } = row;
  const isReady = !row.isLoadingDetails;
  const offset = useSharedValue(0);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // The bin behind a row is drawn from the first swipe on, as most rows are never swiped.
  const [swipedId, setSwipedId] = useState<string | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a recycling list hands this row another line
  useLayoutEffect(() => offset.set(0), [id, offset]);

  const pan = Gesture.Pan()
    .enabled(isReady)
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onStart(() => scheduleOnRN(setSwipedId, id))
    .onUpdate(({ translationX }) => {
      if (translationX < 0) offset.set(translationX);
    })
    .onEnd(({ translationX }, isReleased) => {
      if (isReleased && translationX < DELETE_THRESHOLD) {
        offset.set(
          withTiming(OUT_OF_SIGHT, TIMING_CONFIG, () => {
            if (onDelete) scheduleOnRN(onDelete);
          }),
        );
      } else {
        const rest = translationX < SWIPE_THRESHOLD ? SWIPE_THRESHOLD : 0;
        offset.set(withSpring(rest, SPRING_CONFIG));
      }
    });

  if (phase < REVEAL.rows) return null;
  return (
    <View style={styles.row}>
      {swipedId === id && <Bin offset={offset} />}
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={shift}>
          <CartProductCard
            {...row}
            showQuantity={isReady || phase >= REVEAL.quantities}
            showPrice={isReady || phase >= REVEAL.prices}
            onUpdateQuantity={isReady ? row.onUpdateQuantity : undefined}
            onRemoveFromCart={isReady ? row.onRemoveFromCart : undefined}
          />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

function Bin({ offset }: { offset: SharedValue<number> }) {
  const reveal = useAnimatedStyle(() => ({ opacity: offset.get() < SHOWS_BACKGROUND ? 1 : 0 }));
  return (
    <Animated.View aria-hidden style={[styles.background, reveal]}>
      <View style={styles.bin}>
        <Icon icon="trash" color={neutral100} />
        <Text tx="checkout.cart.delete" style={styles.label} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: "hidden" },
  background: {
    ...StyleSheet.absoluteFill,
    alignItems: "flex-end",
    justifyContent: "center",
    backgroundColor: deleteButtonBackground,
  },
  bin: { width: -SWIPE_THRESHOLD, alignItems: "center", gap: spacing.tiny },
  label: typography.styles.bodySBold("", neutral100),
});
