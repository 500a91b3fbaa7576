import { StyleSheet, View } from "react-native";
import { DualTextRow } from "@/components/nvl/cards/DualTextRow";
import { Constants } from "@/config/constants/Constants";
import type { CouponRecord } from "@/services/coupons/types";
import { type TextKey, translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";
import { formatDate, getDaysToExpire } from "@/utils/dates";

type Props = { coupon: CouponRecord; datePattern: string; showsUses?: boolean };

/** When a coupon counts, up to how much, and how often. */
export function CouponFacts({ coupon, datePattern, showsUses = false }: Props) {
  const { usedUses: used, totalUses: total } = coupon;
  const startDate = formatDate(coupon.co_valid_from, datePattern);
  const expirationDate = formatDate(coupon.co_valid_until, datePattern);
  const hasSeveralUses =
    total > 1 &&
    coupon.co_usage === Constants.BRANCH_OPTIONS.PHYSICAL_STORE &&
    getDaysToExpire(coupon.co_valid_until) >= 0;
  return (
    <View style={styles.facts}>
      {startDate !== "" && expirationDate !== "" && (
        <Fact
          tx="couponDetailScreen.validity"
          value={translate("couponDetailScreen.dates", { startDate, expirationDate })}
        />
      )}
      <Fact tx="couponDetailScreen.limitLabel" value={coupon.co_limit} />
      {showsUses && hasSeveralUses && (
        <Fact
          tx="couponDetailScreen.quantityUsed"
          value={translate("couponDetailScreen.remainingUses", { used, total })}
          isSpent={used >= total}
        />
      )}
    </View>
  );
}

function Fact({ tx, value, isSpent }: { tx: TextKey; value: string; isSpent?: boolean }) {
  const weight = isSpent ? "light" : "bold";
  return <DualTextRow txLeft={tx} textRight={value} weightRight={weight} style={styles.fact} />;
}

const styles = StyleSheet.create({
  facts: { gap: spacing.extraSmall },
  fact: { borderRadius: spacing.extraSmall },
});
