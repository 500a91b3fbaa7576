import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { getDiscountColor } from "@/components/cart/getDiscountColor";
import { Skeleton } from "@/components/nvl/Skeleton";
import { distinctKeys } from "@/platform/longList/rowRange";
import type { CartDiscount } from "@/services/cart/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatCurrencyCart } from "@/utils/money";

const { palette } = colors;

export type CartSummaryData = {
  itemsSubtotal: number;
  shippingCost: number;
  /** Negative, or 0. */
  discountsTotal: number;
  discountSummary?: { promotions: CartDiscount[]; coupons: CartDiscount[] };
};

type Props = { data: CartSummaryData; isLoading?: boolean; onOpenDiscounts?: () => void };

export function CartSummarySection({ data, isLoading = false, onOpenDiscounts }: Props) {
  const isFree = data.shippingCost === 0;
  const shipping = isFree
    ? translate("checkout.paymentSuccess.orderSummary.free")
    : `${translate("checkout.shippingCostFrom")} ${formatCurrencyCart(data.shippingCost)}`;
  return (
    <View style={styles.summary}>
      <Text role="heading" aria-level={2} tx="checkout.cart.summary.title" style={styles.title} />
      <View accessible style={styles.line}>
        <Text tx="checkout.paymentSuccess.orderSummary.products" style={styles.label} />
        {isLoading ? (
          <Placeholder width={60} />
        ) : (
          <Text text={formatCurrencyCart(data.itemsSubtotal)} style={styles.amount} />
        )}
      </View>
      <View accessible style={styles.line}>
        <Text tx="checkout.paymentSuccess.orderSummary.shippingCost" style={styles.label} />
        {isLoading ? (
          <Placeholder width={50} />
        ) : (
          <Text text={shipping} style={[styles.amount, isFree && styles.free]} />
        )}
      </View>
      {data.discountsTotal < 0 && (
        <Discounts data={data} isLoading={isLoading} onOpen={onOpenDiscounts} />
      )}
    </View>
  );
}

type DiscountsProps = {
  data: Pick<CartSummaryData, "discountsTotal" | "discountSummary">;
  isLoading?: boolean;
  onOpen?: () => void;
};

export function Discounts({
  data: { discountsTotal, discountSummary },
  isLoading,
  onOpen,
}: DiscountsProps) {
  const [isOpen, setIsOpen] = useState(false);

  function toggle() {
    if (!isOpen) onOpen?.();
    setIsOpen(!isOpen);
  }

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        aria-expanded={isOpen}
        hitSlop={spacing.extraSmall}
        onPress={toggle}
        style={styles.line}
      >
        <View style={styles.opener}>
          <Icon icon="discount" size={15} color={palette.red100} />
          <Text tx="checkout.paymentSuccess.orderSummary.discounts" style={styles.discounts} />
          <Icon icon={isOpen ? "caretUp" : "caretDown"} size={16} color={palette.red100} />
        </View>
        {isLoading ? (
          <Placeholder width={60} />
        ) : (
          <Text text={formatCurrencyCart(discountsTotal)} style={styles.discountsTotal} />
        )}
      </TouchableOpacity>
      {isOpen && discountSummary && (
        <>
          <Entries entries={discountSummary.promotions} areCoupons={false} />
          <Entries entries={discountSummary.coupons} areCoupons />
        </>
      )}
    </>
  );
}

function Entries({ entries, areCoupons }: { entries: CartDiscount[]; areCoupons: boolean }) {
  const keys = distinctKeys(entries.map(({ name }) => name));
  return entries.map(({ name, discount }, position) => {
    const look = typography.styles.bodyXs("", getDiscountColor(name, areCoupons));
    return (
      <View accessible key={keys[position]} style={styles.entry}>
        <Text text={name} style={[look, styles.entryName]} />
        <Text text={`-${formatCurrencyCart(discount)}`} style={look} />
      </View>
    );
  });
}

function Placeholder({ width }: { width: number }) {
  return <Skeleton width={width} height={16} borderRadius={4} />;
}

const styles = StyleSheet.create({
  summary: { padding: spacing.medium, backgroundColor: palette.neutral100 },
  title: { ...typography.styles.BodyMBold("", palette.darkGrey200), marginBottom: spacing.tiny },
  line: {
    minHeight: spacing.extraLarge,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: spacing.small,
  },
  label: { ...typography.styles.bodyS("", palette.grey800), flexShrink: 1 },
  amount: typography.styles.bodyS("semi_bold", palette.darkGrey200),
  free: { color: palette.blue100 },
  opener: { flexDirection: "row", alignItems: "center", gap: spacing.tiny },
  discounts: typography.styles.bodyS("", palette.red100),
  discountsTotal: typography.styles.bodySBold("", palette.red100),
  entry: {
    flexDirection: "row",
    gap: spacing.small,
    paddingVertical: spacing.tiny,
    paddingStart: spacing.mediumLarge,
  },
  entryName: { flex: 1 },
});
