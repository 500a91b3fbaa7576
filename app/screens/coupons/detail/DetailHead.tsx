import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { CouponBadge } from "@/components/coupons/CouponBadge";
import { CouponCardWrapper, HurryChip } from "@/components/coupons/CouponChips";
import { CouponImage } from "@/components/coupons/CouponImage";
import type { CouponRecord } from "@/services/coupons/types";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

export function DetailHead({ coupon }: { coupon: CouponRecord }) {
  const { co_tc: badge, isUsed } = coupon;
  return (
    <View>
      {badge && <CouponBadge imageUrl={badge.url} name={coupon.co_tc_name} />}
      <View style={styles.row}>
        <CouponImage coupon={coupon} size={horizontalScale(96)} />
        <View
          aria-disabled={isUsed}
          style={[styles.texts, isUsed && styles.faded, badge && styles.besideBadge]}
        >
          <Text text={coupon.co_benefit} weight="bold" numberOfLines={2} style={styles.benefit} />
          <Text text={coupon.co_title} numberOfLines={4} style={styles.title} />
        </View>
      </View>
      <View style={styles.chips}>
        <CouponCardWrapper coupon={coupon} />
        <HurryChip coupon={coupon} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.medium },
  texts: { flex: 1, gap: spacing.tiny },
  faded: { opacity: 0.5 },
  besideBadge: { paddingRight: spacing.massive },
  benefit: { fontSize: 20, lineHeight: 24, color: colors.palette.blue100 },
  title: { lineHeight: 20, color: colors.palette.grey900 },
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: spacing.extraSmall,
    marginTop: spacing.small,
  },
});
