import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function CartTotalsSkeleton() {
  return (
    <View style={styles.totals}>
      <Row height={16} label={120} amount={80} />
      <Row height={16} label={100} amount={80} />
      <Row height={16} label={90} amount={80} />
      <View style={styles.rule} />
      <Row height={20} label={80} amount={100} />
    </View>
  );
}

function Row({ height, label, amount }: { height: number; label: number; amount: number }) {
  return (
    <View style={styles.row}>
      <Skeleton height={height} width={label} />
      <Skeleton height={height} width={amount} />
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { padding: spacing.medium, backgroundColor: colors.palette.neutral100 },
  row: { flexDirection: "row", justifyContent: "space-between", marginBottom: spacing.small },
  rule: { height: 1, marginVertical: spacing.extraSmall, backgroundColor: "#e0e0e0" },
});
