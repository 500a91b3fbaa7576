import { useRef, useState } from "react";
import { Dimensions, Pressable, StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { WindowLayer } from "@/components/kit/WindowLayer";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue700, grey900, neutral100 } = colors.palette;

const SIZE = 24;
const ARROW = 6;

// In browsers, a press would focus the circle, and would end when the tooltip takes the focus.
const NO_FOCUS_BY_PRESS = { onMouseDown: (event: Event) => event.preventDefault() };

/** The first letter of a member's name. The whole name shows above while the letter is pressed. */
export function MemberInitial({ name = "" }: { name?: string }) {
  const circle = useRef<View>(null);
  const [place, setPlace] = useState<{ right: number; bottom: number }>();
  const [initial] = name;

  function show() {
    const window = Dimensions.get("window");
    circle.current?.measure((_x, _y, width, _height, x, y) =>
      setPlace({
        right: window.width - x - width - spacing.extraSmall,
        bottom: window.height - y + spacing.micro,
      }),
    );
  }
  const hide = () => setPlace(undefined);

  return (
    <Pressable
      {...NO_FOCUS_BY_PRESS}
      ref={circle}
      accessibilityRole={name ? "image" : undefined}
      accessibilityLabel={name || undefined}
      hitSlop={spacing.extraSmall}
      onPressIn={show}
      onPressOut={hide}
      style={styles.circle}
    >
      <Text text={initial} size="xs" weight="medium" style={styles.letter} />
      {place && (
        <WindowLayer transparent onLeave={hide}>
          <Pressable focusable={false} onPress={hide} style={StyleSheet.absoluteFill}>
            <View style={[styles.tooltip, place]}>
              <Text text={name} size="xs" style={styles.name} />
              <View style={styles.arrow} />
            </View>
          </Pressable>
        </WindowLayer>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    backgroundColor: blue700,
  },
  letter: { color: neutral100 },
  tooltip: { position: "absolute", maxWidth: 166 },
  name: {
    overflow: "hidden",
    minWidth: SIZE + 2 * spacing.extraSmall,
    paddingVertical: spacing.tiny,
    paddingHorizontal: spacing.small,
    borderRadius: spacing.extraSmall,
    textAlign: "center",
    color: neutral100,
    backgroundColor: grey900,
  },
  arrow: {
    width: 0,
    height: 0,
    alignSelf: "flex-end",
    marginRight: SIZE / 2 + spacing.extraSmall - ARROW,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderTopWidth: ARROW,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
    borderTopColor: grey900,
  },
});
