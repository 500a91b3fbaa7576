import { useEffect } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { Icon } from "@/components/base/Icon";
import { translate } from "@/texts/translate";
import { timing } from "@/theme/timing";

export const STAR_AREA = { width: 70, height: 60 };

/**
 * With the default `energyThreshold`, the star would pause at its largest size before it shrinks.
 */
const GROW = { mass: 1, damping: 15, stiffness: 100, energyThreshold: 1e-3 };

type Props = {
  address: string;
  isFavorite?: boolean;
  onPress?: () => void;
  isLoading?: boolean;
};

export function FavoriteStar({ address, isFavorite = false, onPress, isLoading = false }: Props) {
  const scale = useSharedValue(1);
  const opacity = useSharedValue(isFavorite ? 1 : 0.5);
  const animated = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));

  useEffect(() => {
    const grown = withSpring(1.3, GROW);
    scale.set(isFavorite ? withSequence(grown, withSpring(1)) : withSpring(1));
    opacity.set(withTiming(isFavorite ? 1 : 0.7, { duration: timing.quick }));
  }, [isFavorite, scale, opacity]);

  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={translate("searchBranchCard.favorite", { address })}
      aria-checked={isFavorite}
      aria-busy={isLoading}
      aria-disabled={isLoading}
      disabled={isLoading}
      onPress={onPress}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      <Animated.View style={animated}>
        <Icon
          icon={isFavorite ? "yellowStar" : "star"}
          size={26}
          containerStyle={isLoading && styles.loading}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { ...STAR_AREA, alignItems: "center", justifyContent: "center", borderRadius: 10 },
  pressed: { opacity: 0.7 },
  loading: { opacity: 0.5 },
});
