import { Pressable, StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { CouponBadge } from "@/components/coupons/CouponBadge";
import { CouponButtons, type CouponButtonsProps } from "@/components/coupons/CouponButtons";
import { CouponCardWrapper, HurryChip } from "@/components/coupons/CouponChips";
import { CouponImage } from "@/components/coupons/CouponImage";
import { Chip } from "@/components/nvl/Chip";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { formatDate } from "@/utils/dates";

const { palette } = colors;

export function Coupon(props: CouponButtonsProps) {
  const { coupon, onPress } = props;
  const { co_tc: badge, isActive, isUsed } = coupon;
  const startDate = formatDate(coupon.co_valid_from, "d/M");
  const expirationDate = formatDate(coupon.co_valid_until, "d/M");
  return (
    // The whole card takes taps. Screen readers and keyboards use its button "Ver detalles"
    // instead.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID="coupon"
      onPress={onPress}
      style={[styles.card, isActive && styles.active, isUsed && styles.used]}
    >
      <CouponCardWrapper coupon={coupon} style={styles.kind} />
      {badge && <CouponBadge imageUrl={badge.url} name={coupon.co_tc_name} />}
      <View style={styles.body}>
        <CouponImage coupon={coupon} size={horizontalScale(72)} />
        <View aria-disabled={isUsed} style={[styles.texts, isUsed && styles.faded]}>
          <View style={badge && styles.besideBadge}>
            <Text text={coupon.co_benefit} weight="bold" style={styles.benefit} />
            <Text text={coupon.co_title} size="xs" numberOfLines={2} style={styles.title} />
          </View>
          <View style={styles.chips}>
            {startDate !== "" && expirationDate !== "" && (
              <Chip tx="coupon.validUntil" txOptions={{ startDate, expirationDate }} />
            )}
            <HurryChip coupon={coupon} />
          </View>
        </View>
      </View>
      <CouponButtons {...props} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadows.softMini,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderRadius: spacing.medium,
    borderColor: palette.grey150,
    backgroundColor: palette.neutral100,
  },
  active: { borderColor: palette.green200 },
  used: { borderColor: palette.grey400 },
  kind: { position: "absolute", top: -10, left: spacing.small, zIndex: 1 },
  body: {
    flexDirection: "row",
    gap: spacing.small,
    paddingTop: spacing.medium,
    paddingBottom: spacing.small,
  },
  texts: { flex: 1, justifyContent: "space-between", gap: spacing.extraSmall },
  faded: { opacity: 0.5 },
  besideBadge: { paddingRight: spacing.semiHugeXl },
  benefit: { color: palette.blue100 },
  title: { lineHeight: 18, color: palette.grey900 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: spacing.tiny },
});
