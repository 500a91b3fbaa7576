import { StyleSheet, View } from "react-native";
import { AddToCartButton, type AddToCartProps } from "@/components/catalog/AddToCartButton";
import { ProductPrice } from "@/components/catalog/ProductPrice";
import type { PriceInfo } from "@/store/catalog/prices";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** The foot of the product page. */
export function AddToCartBar({ priceInfo, ...button }: AddToCartProps & { priceInfo: PriceInfo }) {
  return (
    <View style={styles.bar}>
      <View style={styles.half}>
        <ProductPrice {...priceInfo} style="PDP" />
      </View>
      <View style={styles.half}>
        <AddToCartButton {...button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: spacing.largest,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: spacing.medium,
    // Price, former price and caption fit into the bar's height only with this.
    paddingVertical: spacing.extraSmall,
    borderTopWidth: 1,
    borderColor: colors.palette.grey200,
    backgroundColor: colors.background,
  },
  half: { flex: 1 },
});
