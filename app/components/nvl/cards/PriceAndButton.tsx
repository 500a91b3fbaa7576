import { StyleSheet, View } from "react-native";
import { Price } from "@/components/nvl/cards/Price";
import { NVLButton } from "@/components/nvl/NVLButton";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { formatSpanishPrice } from "@/utils/money";

type Props = { priceWithDiscount: number | string; each?: boolean; onPress?: () => void };

const PRICE_WIDTH = horizontalScale(220);
const PRICE_SIZE = 36;
const SUFFIX_WIDTH = 34;

/**
 * The font size at which the price and "c/u" fit on one line. A character is about half as wide as
 * high.
 */
function fittingSize(price: number, each = false) {
  const characters = `$${formatSpanishPrice(price)}`.length;
  const room = each ? PRICE_WIDTH - SUFFIX_WIDTH : PRICE_WIDTH;
  return Math.min(PRICE_SIZE, room / (characters * 0.53));
}

export function PriceAndButton({ priceWithDiscount, each, onPress }: Props) {
  const price = Number(priceWithDiscount);
  return (
    <View style={styles.row}>
      <Price
        each={each}
        preset="promotion"
        price={price}
        priceStyle={[styles.amount, { fontSize: fittingSize(price, each) }]}
        style={styles.price}
      />
      <NVLButton
        preset="reversed"
        tx="promotionCard.seeDetails"
        onPress={onPress}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: spacing.extraSmall,
    paddingLeft: spacing.medium,
    paddingRight: spacing.extraSmall,
    borderTopWidth: 1,
    borderColor: colors.palette.neutral100,
  },
  price: { width: PRICE_WIDTH },
  amount: { lineHeight: 36.77 },
  button: {
    width: horizontalScale(100),
    height: 36,
    paddingHorizontal: 0,
    borderWidth: 0,
    borderRadius: 100,
  },
  buttonText: { fontSize: 14 },
});
