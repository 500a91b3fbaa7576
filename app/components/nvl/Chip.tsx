import type { ComponentProps, ComponentType } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Preset = { box: ViewStyle; label: TextStyle };

const padding = { paddingVertical: spacing.micro, paddingHorizontal: spacing.extraSmall };
const rounded = { borderRadius: 100, alignSelf: "flex-start" } as const;
const label = { ...rounded, fontSize: 12, lineHeight: 13.79 };
const regular = { fontFamily: typography.primary.regular, marginStart: spacing.tiny };

const outlined = {
  box: {
    ...padding,
    backgroundColor: palette.neutral100,
    borderWidth: 1,
    borderColor: palette.blue100,
  },
  label: { ...label, ...regular, color: palette.blue100 },
};

const presets = {
  default: {
    box: { ...padding, backgroundColor: palette.blue300 },
    label: {
      fontSize: 12,
      lineHeight: 13.79,
      fontFamily: typography.primary.bold,
      color: palette.neutral100,
    },
  },
  small: {
    box: { ...padding, paddingVertical: 1, backgroundColor: palette.orange100 },
    label: { ...label, fontSize: 10, lineHeight: 11.49, color: palette.neutral100 },
  },
  online: outlined,
  surprise: outlined,
  new: {
    box: { ...padding, backgroundColor: palette.orange100 },
    label: { ...label, ...regular, color: palette.neutral100 },
  },
  lastUnits: {
    box: {
      paddingVertical: 1,
      paddingHorizontal: spacing.tiny,
      justifyContent: "space-between",
      borderRadius: spacing.small,
      backgroundColor: palette.warningBackground,
    },
    label: {
      ...label,
      borderRadius: spacing.small,
      fontFamily: typography.primary.medium,
      fontWeight: "500",
      marginHorizontal: spacing.tiny,
      color: palette.warningText,
    },
  },
} satisfies Record<string, Preset>;

type Props = Omit<ComponentProps<typeof View>, "style" | "children"> &
  Pick<TextProps, "tx" | "txOptions" | "text"> & {
    preset?: keyof typeof presets;
    style?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    LeftAccessory?: ComponentType;
    RightAccessory?: ComponentType;
    onPress?: () => void;
  };

export function Chip({
  preset = "default",
  tx,
  txOptions,
  text,
  style,
  textStyle,
  LeftAccessory,
  RightAccessory,
  onPress,
  ...others
}: Props) {
  const look: Preset | undefined = presets[preset];
  const boxStyle = [look && [styles.box, look.box], style];
  const content = (
    <>
      {LeftAccessory && <LeftAccessory />}
      <Text tx={tx} txOptions={txOptions} text={text} style={[look?.label, textStyle]} />
      {RightAccessory && <RightAccessory />}
    </>
  );
  if (!onPress) {
    return (
      <View {...others} style={boxStyle}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={boxStyle}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { ...rounded, flexDirection: "row", alignItems: "center" },
});
