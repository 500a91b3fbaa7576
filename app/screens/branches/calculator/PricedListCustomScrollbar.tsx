import { StyleSheet } from "react-native";
import Animated, { clamp, type DerivedValue, useAnimatedStyle } from "react-native-reanimated";
import { colors } from "@/theme/colors";

const SHORTEST_THUMB = 28;

type Props = Record<
  "scrollY" | "contentHeight" | "layoutHeight" | "bottomInset",
  DerivedValue<number>
>;

/** A scrollbar that ends above the totals sheet. */
export function PricedListCustomScrollbar({
  scrollY,
  contentHeight,
  layoutHeight,
  bottomInset,
}: Props) {
  const track = useAnimatedStyle(() => ({
    bottom: bottomInset.get(),
    opacity:
      layoutHeight.get() > bottomInset.get() && contentHeight.get() > layoutHeight.get() + 0.5
        ? 1
        : 0,
  }));
  const thumb = useAnimatedStyle(() => {
    const visible = Math.max(layoutHeight.get() - bottomInset.get(), 0);
    const share = layoutHeight.get() / Math.max(contentHeight.get(), 1);
    const height = Math.min(visible, Math.max(SHORTEST_THUMB, share * visible));
    const progress = scrollY.get() / Math.max(contentHeight.get() - layoutHeight.get(), 1);
    return { height, transform: [{ translateY: clamp(progress, 0, 1) * (visible - height) }] };
  });
  return (
    <Animated.View style={[styles.track, track]}>
      <Animated.View style={[styles.thumb, thumb]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: "absolute",
    top: 0,
    right: 2,
    width: 4,
    borderRadius: 2,
    backgroundColor: colors.palette.grey200,
    pointerEvents: "none",
  },
  thumb: { borderRadius: 2, backgroundColor: colors.palette.blue100 },
});
