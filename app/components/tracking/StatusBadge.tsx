import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import type { NormalizedStatus } from "@/components/tracking/tables";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, green100, neutral100, red300 } = colors.palette;

const STATUS_COLOR_MAP: Partial<Record<NormalizedStatus, string>> = {
  delivered: green100,
  canceled: red300,
  error: red300,
};

export function StatusBadge({ status }: { status: NormalizedStatus }) {
  return (
    <View style={[styles.badge, { backgroundColor: STATUS_COLOR_MAP[status] ?? blue100 }]}>
      <Text tx={`tracking.stepper.${status}.description`} numberOfLines={1} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: "flex-start",
    // On narrow phones the longest status also needs the gap between the badge and its neighbour.
    marginEnd: -spacing.small,
    paddingVertical: spacing.tiny,
    paddingHorizontal: spacing.mediumSmall,
    borderRadius: spacing.medium,
  },
  text: typography.styles.bodyXsBold("", neutral100),
});
