import { StyleSheet, View } from "react-native";
import { useNow } from "@/components/kit/useNow";
import { DualTextRow } from "@/components/nvl/cards/DualTextRow";
import { Constants } from "@/config/constants/Constants";
import type { CouponRecord } from "@/services/coupons/types";
import { type TextKey, translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";
import { formatDate, getDaysToExpire } from "@/utils/dates";

const looks = {
  detail: {
    datePattern: "dd/MM/yyyy",
    validity: "couponDetailScreen.validity",
    limit: "couponDetailScreen.limitLabel",
  },
  surprise: {
    datePattern: "dd/MM/yy",
    validity: "surpriseCoupon.validity",
    limit: "surpriseCoupon.limit",
  },
} as const;

type Props = { coupon: CouponRecord; look: keyof typeof looks; showsUses?: boolean };

export function CouponFacts({ coupon, look, showsUses = false }: Props) {
  const { datePattern, validity, limit } = looks[look];
  const now = useNow();
  const { usedUses: used, totalUses: total } = coupon;
  const startDate = formatDate(coupon.co_valid_from, datePattern);
  const expirationDate = formatDate(coupon.co_valid_until, datePattern);
  const hasSeveralUses =
    total > 1 &&
    coupon.co_usage === Constants.BRANCH_OPTIONS.PHYSICAL_STORE &&
    getDaysToExpire(coupon.co_valid_until, now) >= 0;
  return (
    <View style={styles.facts}>
      {startDate !== "" && expirationDate !== "" && (
        <Fact
          tx={validity}
          value={translate("couponDetailScreen.dates", { startDate, expirationDate })}
        />
      )}
      <Fact tx={limit} value={coupon.co_limit} />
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
  if (value === "") return null;
  return (
    <DualTextRow
      txLeft={tx}
      textRight={value}
      weightRight="bold"
      rightTextStyle={isSpent && styles.spent}
      style={styles.fact}
    />
  );
}

const styles = StyleSheet.create({
  facts: { gap: spacing.extraSmall },
  spent: { opacity: 0.8 },
  fact: { borderRadius: spacing.extraSmall },
});
