import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { isRTL, type TextKey, type TextOptions, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = {
  text?: string;
  tx?: TextKey;
  txOptions?: TextOptions;
  icon?: IconName;
  iconColor?: string;
  label?: string;
  onPress?: () => void;
  backgroundColor: string;
};

export function HeaderAction({
  text,
  tx,
  txOptions,
  icon,
  iconColor,
  label,
  onPress,
  backgroundColor,
}: Props) {
  const shownText = tx ? translate(tx, txOptions) : text;
  if (shownText) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        disabled={!onPress}
        onPress={onPress}
        style={[styles.action, { backgroundColor }]}
      >
        <Text weight="medium" size="md" text={shownText} style={styles.text} />
      </TouchableOpacity>
    );
  }
  if (icon) {
    return (
      <Icon
        icon={icon}
        size={24}
        color={iconColor}
        onPress={onPress}
        accessibilityLabel={label}
        style={isRTL && styles.turned}
        containerStyle={[styles.action, { backgroundColor }]}
      />
    );
  }
  return <View style={[styles.spacer, { backgroundColor }]} />;
}

const styles = StyleSheet.create({
  action: {
    height: "100%",
    flexGrow: 0,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.medium,
    zIndex: 2,
  },
  text: { color: colors.tint },
  turned: { transform: [{ rotate: "180deg" }] },
  spacer: { width: 16 },
});
