import { StyleSheet, View } from "react-native";
import { Price } from "@/components/nvl/cards/Price";
import { NVLButton } from "@/components/nvl/NVLButton";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

type Props = { priceWithDiscount: number | string; each?: boolean; onPress?: () => void };

/** The discounted price of a promotion and the way to its details. */
export function PriceAndButton({ priceWithDiscount, each, onPress }: Props) {
  return (
    <View style={styles.row}>
      <Price
        each={each}
        preset="promotion"
        price={Number(priceWithDiscount)}
        priceStyle={styles.amount}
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
  price: { width: horizontalScale(220) },
  amount: { lineHeight: 36.77 },
  button: { width: horizontalScale(100), height: 36, borderWidth: 0, borderRadius: 100 },
  buttonText: { fontSize: 14 },
});
