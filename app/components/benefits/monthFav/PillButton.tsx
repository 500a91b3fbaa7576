import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, neutral100 } = colors.palette;

type Props = { tx: TextKey; icon: IconName; iconSize: number; onPress?: () => void };

export function PillButton({ tx, icon, iconSize, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      hitSlop={spacing.extraSmall}
      onPress={onPress}
      style={styles.pill}
    >
      <Text tx={tx} size="xs" weight="medium" numberOfLines={1} style={styles.text} />
      <Icon icon={icon} size={iconSize} color={blue100} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    minHeight: 32,
    paddingLeft: spacing.small,
    paddingRight: spacing.extraSmall,
    borderRadius: 16,
    backgroundColor: neutral100,
  },
  text: { color: blue100 },
});
