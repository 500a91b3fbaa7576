import type { ComponentProps, ComponentType } from "react";
import {
  Pressable,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { baseTextStyle, Text, type TextProps } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Preset = { view: ViewStyle; pressedView: ViewStyle; label: TextStyle };

const presets = {
  default: {
    view: { backgroundColor: palette.neutral100, borderWidth: 1, borderColor: palette.neutral400 },
    pressedView: { backgroundColor: palette.neutral200 },
    label: { color: baseTextStyle.color },
  },
  filled: {
    view: { backgroundColor: palette.neutral300 },
    pressedView: { backgroundColor: palette.neutral400 },
    label: { color: palette.grey900 },
  },
  reversed: {
    view: { backgroundColor: palette.neutral800 },
    pressedView: { backgroundColor: palette.neutral700 },
    label: { color: palette.neutral100 },
  },
} satisfies Record<string, Preset>;

export type ButtonAccessoryProps = {
  style: StyleProp<ViewStyle>;
  pressableState: PressableStateCallbackType;
};

export type ButtonProps = Omit<ComponentProps<typeof Pressable>, "style" | "children"> &
  Pick<TextProps, "tx" | "txOptions" | "text" | "children" | "numberOfLines"> & {
    preset?: keyof typeof presets;
    style?: StyleProp<ViewStyle>;
    pressedStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    pressedTextStyle?: StyleProp<TextStyle>;
    LeftAccessory?: ComponentType<ButtonAccessoryProps>;
    RightAccessory?: ComponentType<ButtonAccessoryProps>;
  };

export function Button({
  preset = "default",
  tx,
  txOptions,
  text,
  children,
  numberOfLines,
  style,
  pressedStyle,
  textStyle,
  pressedTextStyle,
  LeftAccessory,
  RightAccessory,
  ...others
}: ButtonProps) {
  const look = presets[preset] ?? presets.default;
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      style={({ pressed }) => [
        styles.view,
        look.view,
        style,
        pressed && [look.pressedView, pressedStyle],
      ]}
    >
      {(state) => (
        <>
          {LeftAccessory && <LeftAccessory style={styles.accessory} pressableState={state} />}
          <Text
            tx={tx}
            txOptions={txOptions}
            text={text}
            numberOfLines={numberOfLines}
            style={[
              styles.label,
              look.label,
              textStyle,
              state.pressed && [styles.pressedLabel, pressedTextStyle],
            ]}
          >
            {children}
          </Text>
          {RightAccessory && <RightAccessory style={styles.accessory} pressableState={state} />}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  view: {
    minHeight: 56,
    borderRadius: spacing.tiny,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.small,
    paddingVertical: spacing.small,
    overflow: "hidden",
  },
  label: {
    fontFamily: typography.primary.medium,
    fontSize: 16,
    lineHeight: 20,
    textAlign: "center",
    flexShrink: 1,
    flexGrow: 0,
    zIndex: 2,
  },
  pressedLabel: { opacity: 0.9 },
  accessory: { zIndex: 1 },
});
