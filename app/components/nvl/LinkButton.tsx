import type { ComponentProps } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100 } = colors.palette;

type Props = {
  title: TextKey;
  onPress: () => void;
  iconLeftProps?: ComponentProps<typeof Icon>;
  iconRightProps?: ComponentProps<typeof Icon>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function LinkButton({
  title,
  onPress,
  iconLeftProps,
  iconRightProps,
  containerStyle,
  textStyle,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.row, containerStyle]}
    >
      {iconLeftProps && <Icon color={blue100} size={24} {...iconLeftProps} />}
      <Text tx={title} style={[styles.title, textStyle]} />
      {iconRightProps && <Icon color={blue100} size={20} {...iconRightProps} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: spacing.tiny,
    minHeight: 44,
    marginTop: spacing.medium,
  },
  title: { flexShrink: 1, color: blue100 },
});
