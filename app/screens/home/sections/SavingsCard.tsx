import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { Chip } from "@/components/nvl/Chip";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function SavingsCard({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.card}
    >
      <Image source={require("@/assets/images/savingsPiggy.svg")} style={styles.piggy} />
      <View style={styles.texts}>
        <Text tx="savings.savingsHomeCardTitle" size="xs" weight="bold" style={styles.title} />
        <Text tx="savings.savingsHomeCardDesc" size="xxs" style={styles.description} />
      </View>
      <Chip tx="savings.savingsHomeCardChip" style={styles.chip} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 54,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    marginHorizontal: spacing.medium,
    paddingRight: spacing.small,
    borderWidth: 1,
    borderRadius: spacing.extraSmall,
    borderColor: colors.palette.grey200,
  },
  piggy: { width: 64, height: 64, marginTop: -spacing.small },
  texts: { flex: 1 },
  title: { lineHeight: 18, color: colors.palette.grey900 },
  description: { lineHeight: 15 },
  chip: { alignSelf: "center", paddingHorizontal: spacing.small, paddingVertical: 6 },
});
