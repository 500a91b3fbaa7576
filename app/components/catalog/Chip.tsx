import { StyleSheet, TouchableOpacity, View } from "react-native";
import { chosenState } from "@/components/base/chosenState";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blueBorderChip, blueChipFilter, grey150, neutral100 } = colors.palette;

type Props = { label: string; selected?: boolean; onPress: () => void; icon?: IconName };

export function Chip({ label, selected = false, onPress, icon }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...chosenState(selected)}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.touch}
    >
      <View style={[styles.pill, selected && styles.selected]}>
        <Icon icon={icon} size={spacing.medium} />
        <Text text={label} numberOfLines={1} style={styles.label} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  touch: { maxWidth: "100%", paddingVertical: spacing.tiny, paddingRight: spacing.extraSmall },
  pill: {
    height: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    paddingHorizontal: spacing.smallLarge,
    borderWidth: 1,
    borderColor: grey150,
    borderRadius: spacing.giant,
    backgroundColor: neutral100,
  },
  selected: { borderColor: blueBorderChip, backgroundColor: blueChipFilter },
  label: { ...typography.styles.bodySLight(), flexShrink: 1 },
});
