import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatPrice } from "@/utils/money";

const { green100, grey300, grey800, yellow100 } = colors.palette;

const reachedTexts = {
  cart: "checkout.minimumPurchaseReachedCart",
  checkout: "checkout.minimumPurchaseReachedCheckout",
} as const;

type Props = {
  currentTotal: number;
  minimumAmount?: number;
  showText?: boolean;
  centerText?: boolean;
  context?: keyof typeof reachedTexts;
  isCartEmpty?: boolean;
};

export function MinimumPurchaseProgressBar({
  currentTotal,
  minimumAmount = 0,
  showText = true,
  centerText = false,
  context = "checkout",
  isCartEmpty = false,
}: Props) {
  const isReached = currentTotal >= minimumAmount;
  const percent = isReached ? 100 : Math.max(0, (currentTotal / minimumAmount) * 100);
  const color = isReached ? green100 : yellow100;
  return (
    <View style={styles.block}>
      {showText && (
        <Text style={[styles.text, centerText && styles.centered]}>
          {translate(isReached ? reachedTexts[context] : "checkout.minimumPurchase")}
          {!isReached && <Text text={formatPrice(minimumAmount)} style={styles.amount} />}
        </Text>
      )}
      <View style={styles.track}>
        {!isCartEmpty && (
          <View style={[styles.fill, { width: `${percent}%`, backgroundColor: color }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: "stretch", gap: spacing.tiny },
  text: typography.styles.bodyS("", grey800),
  // The text extends into the footer's padding, so that it fits on one line of narrow phones.
  centered: { marginHorizontal: -spacing.small, textAlign: "center" },
  amount: typography.styles.bodySBold("", grey800),
  track: { height: spacing.extraSmall, borderRadius: spacing.tiny, backgroundColor: grey300 },
  fill: { flex: 1, borderRadius: spacing.tiny },
});
