import type { ImageProps } from "expo-image";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { useDialogName } from "@/components/kit/useDialogName";
import { NVLButton } from "@/components/nvl/NVLButton";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** From this scale on, the enlarged card can be dragged. */
const MOVABLE = 1.4;
const REACH = 200;
const BACK_MS = 500;

type Props = {
  mainButtonTx: TextKey;
  image?: ImageProps["source"];
  mainOnPress: () => void;
  onClose: () => void;
};

/** For `showModal`: a picture that compares the loyalty levels. Two fingers enlarge the card. */
export function ModalCompare({ mainButtonTx, image, mainOnPress, onClose }: Props) {
  const { gesture, transform } = useZoom();
  const name = translate("home.benefitLevels");
  useDialogName(name);
  return (
    <Animated.View style={[styles.card, transform]}>
      <Icon
        icon="x"
        size={24}
        color={colors.palette.blue100}
        accessibilityLabel={translate("common.close")}
        hitSlop={spacing.small}
        onPress={onClose}
        containerStyle={styles.close}
      />
      <GestureDetector gesture={gesture}>
        <View collapsable={false}>
          <Image
            source={image ?? require("@/assets/images/benefits-compare.svg")}
            alt={name}
            contentFit="contain"
            style={styles.picture}
          />
        </View>
      </GestureDetector>
      <NVLButton
        tx={mainButtonTx}
        hitSlop={spacing.extraSmall}
        onPress={mainOnPress}
        style={styles.button}
      />
    </Animated.View>
  );
}

function restingPlace({ x, y }: { x: number; y: number }) {
  "worklet";
  if (x > REACH) return { x: REACH, y: 0 };
  if (y < -REACH) return { x: 0, y: -REACH };
  if (x < -REACH) return { x: -REACH, y: 0 };
  if (y > REACH) return { x: 0, y: REACH };
  return { x, y };
}

function useZoom() {
  const scale = useSharedValue(1);
  const baseScale = useSharedValue(1);
  const position = useSharedValue({ x: 0, y: 0 });
  const panBase = useSharedValue({ x: 0, y: 0 });

  const pinch = Gesture.Pinch()
    .onUpdate((event) => scale.set(baseScale.get() * event.scale))
    .onEnd(() => {
      baseScale.set(Math.max(scale.get(), 1));
      if (scale.get() < 1) scale.set(withTiming(1, { duration: BACK_MS }));
    });

  const pan = Gesture.Pan()
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = panBase.get();
      if (scale.get() >= MOVABLE) position.set({ x: x + translationX, y: y + translationY });
    })
    .onEnd(() => {
      position.set(restingPlace(position.get()));
      panBase.set(position.get());
    });

  const transform = useAnimatedStyle(() => {
    const { x, y } = position.get();
    return { transform: [{ scale: scale.get() }, { translateX: x }, { translateY: y }] };
  });

  return { gesture: Gesture.Race(pinch, pan), transform };
}

const styles = StyleSheet.create({
  card: {
    width: "95%",
    alignSelf: "center",
    gap: spacing.small,
    padding: spacing.medium,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.neutral850,
  },
  close: { alignSelf: "flex-end" },
  picture: { width: "100%", aspectRatio: 340 / 250, pointerEvents: "none" },
  button: { width: "95%", height: 32 },
});
