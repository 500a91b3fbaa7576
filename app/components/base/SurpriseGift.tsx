import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { Image } from "@/components/base/Image";

const ROUND_MS = 2400;

/** The gift shakes, hops and sparkles in the first part of each round, then rests. */
const SHAKE = [0, 0.06, 0.14, 0.22, 0.3, 0.36, 1];
const HOP = [0, 0.3, 0.42, 0.54, 1];

type Props = { isPlaying: boolean; loop: boolean };

export function SurpriseGift({ isPlaying, loop }: Props) {
  const round = useSharedValue(0);

  useEffect(() => {
    if (!isPlaying) return;
    const once = withTiming(1, { duration: ROUND_MS, easing: Easing.linear });
    round.value = withRepeat(once, loop ? -1 : 1);
    return () => {
      cancelAnimation(round);
      round.value = 0;
    };
  }, [isPlaying, loop, round]);

  const gift = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(round.value, HOP, [0, 0, -4, 0, 0]) },
      { rotate: `${interpolate(round.value, SHAKE, [0, -10, 10, -8, 8, 0, 0])}deg` },
    ],
  }));
  const sparkles = useAnimatedStyle(() => ({
    opacity: interpolate(round.value, HOP, [0, 0, 1, 1, 0]),
    transform: [{ scale: interpolate(round.value, HOP, [0.4, 0.4, 1, 1, 0.8]) }],
  }));

  return (
    <>
      <Animated.View style={[styles.gift, gift]}>
        <Image
          source={require("fluentui-emoji/icons/flat/wrapped-gift.svg")}
          contentFit="contain"
          style={styles.picture}
        />
      </Animated.View>
      <Animated.View style={[styles.sparkles, sparkles]}>
        <Image
          source={require("fluentui-emoji/icons/flat/sparkles.svg")}
          contentFit="contain"
          style={styles.picture}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", height: "100%" },
  gift: { width: "100%", height: "100%" },
  sparkles: { position: "absolute", top: "-12%", right: "-12%", width: "46%", height: "46%" },
});
