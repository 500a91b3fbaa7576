import { StyleSheet, View } from "react-native";
import { Price } from "@/components/nvl/cards/Price";
import { StyledText } from "@/components/nvl/StyledText";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = {
  price: number;
  /** How many units the customer must take to get the price. */
  quantity: number;
};

export function MagnoPriceCard({ price, quantity }: Props) {
  const isForOneUnit = quantity === 1;
  return (
    <View accessible style={[styles.card, { minWidth: horizontalScale(isForOneUnit ? 170 : 145) }]}>
      <Price
        each
        preset="magno"
        price={price}
        priceStyle={styles.price}
        sizePrice="xl"
        style={styles.fullWidth}
        weightEachText="medium"
      />
      <StyledText
        tx={isForOneUnit ? "price.packForOneUnit" : "price.packForNumberUnits"}
        txOptions={{ count: quantity }}
        style={styles.condition}
        customStyle={[styles.condition, styles.bold]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: colors.palette.grey200,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.lightBlue300,
  },
  fullWidth: { width: "100%" },
  price: { fontSize: 20, lineHeight: 22.98 },
  condition: { fontSize: 12, lineHeight: 18, color: colors.palette.grey800 },
  bold: { fontFamily: typography.primary.bold },
});
