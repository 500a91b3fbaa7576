import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { green200, grey700, grey900 } = colors.palette;

const looks = {
  active: { icon: "check", tint: green200, tx: "coupon.isActive", color: grey900 },
  used: { icon: "used_coupon", tint: grey700, tx: "coupon.isUsed", color: grey700 },
} as const;

export function CouponStatus({ status, size }: { status: "active" | "used"; size: "xs" | "md" }) {
  const { icon, tint, tx, color } = looks[status];
  return (
    <View style={styles.row}>
      <Icon icon={icon} size={size === "xs" ? 18 : 24} color={tint} />
      <Text tx={tx} size={size} weight="bold" style={{ color }} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: spacing.tiny },
});
