import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function ReplacementCriteriaSkeleton() {
  return (
    <View style={styles.block}>
      <Skeleton height={18} width={200} style={styles.title} />
      <Skeleton height={60} style={styles.choice} />
      <Skeleton height={60} style={styles.choice} />
      <Skeleton height={60} style={styles.choice} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing.medium, backgroundColor: colors.palette.neutral100 },
  title: { marginBottom: spacing.medium },
  choice: { marginBottom: spacing.small, borderRadius: spacing.extraSmall },
});
