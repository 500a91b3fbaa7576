import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { Discounts } from "@/components/cart/CartSummarySection";
import { shared } from "@/screens/checkout/styles";
import type { PlacedOrder } from "@/services/checkout/placedOrder";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { formatCurrencyCart } from "@/utils/money";

const KEY = "checkout.paymentSuccess.orderSummary";

export function OrderSummarySection({ order }: { order: PlacedOrder }) {
  const { items, shipping, discounts } = order.totals;
  const { discountSummary } = order;
  return (
    <View style={[shared.block, shared.lineAbove]}>
      <Text role="heading" aria-level={2} tx={`${KEY}.title`} style={shared.heading} />
      {discounts !== 0 && (
        <View style={[shared.row, styles.band]}>
          <Image source={require("@/assets/images/SpecialOffer.svg")} style={styles.picture} />
          <Text
            tx={`${KEY}.savingsMessage`}
            txOptions={{ savings: formatCurrencyCart(Math.abs(discounts)) }}
            style={[shared.strong, shared.fill]}
          />
        </View>
      )}
      <View>
        <Line tx={`${KEY}.products`} amount={formatCurrencyCart(items)} />
        <Line
          tx={`${KEY}.shippingCost`}
          amount={shipping === 0 ? translate(`${KEY}.free`) : formatCurrencyCart(shipping)}
          look={shipping === 0 && shared.action}
        />
        {discounts < 0 && <Discounts data={{ discountsTotal: discounts, discountSummary }} />}
      </View>
      <View accessible style={[shared.row, shared.lineAbove, styles.total]}>
        <Text tx={`${KEY}.total`} style={[shared.heading, shared.fill]} />
        <Text text={formatCurrencyCart(order.totalValue)} style={shared.heading} />
      </View>
    </View>
  );
}

function Line({ tx, amount, look }: { tx: TextKey; amount: string; look?: StyleProp<TextStyle> }) {
  return (
    <View accessible style={[shared.row, styles.line]}>
      <Text tx={tx} style={[shared.detail, shared.fill]} />
      <Text text={amount} style={[shared.strong, look]} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    padding: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.lightCoral100,
  },
  picture: { width: spacing.extraLarge, height: spacing.extraLarge },
  line: { minHeight: spacing.extraLarge },
  total: { paddingTop: spacing.small },
});
