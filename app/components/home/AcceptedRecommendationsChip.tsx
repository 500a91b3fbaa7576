import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = { accepted: number; total: number; onPress: () => void };

export function AcceptedRecommendationsChip({ accepted, total, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.chip}
    >
      <Icon icon="doorOut" size={20} />
      <Text tx="appRecommendation.titleChip" size="xs" style={styles.title} />
      <Text text={`${accepted}/${total}`} size="xs" weight="bold" style={styles.count} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    paddingHorizontal: spacing.medium,
    borderRadius: spacing.large,
    backgroundColor: colors.palette.lightBlue100,
  },
  title: { flex: 1, color: colors.palette.grey900 },
  count: { color: colors.palette.blue200 },
});
