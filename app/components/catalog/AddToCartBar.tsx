import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { AddToCartButton, type AddToCartProps } from "@/components/catalog/AddToCartButton";
import { ProductPrice } from "@/components/catalog/ProductPrice";
import type { PriceInfo } from "@/store/catalog/prices";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = Omit<AddToCartProps, "disabled"> & {
  priceInfo: PriceInfo;
  /** Why "Agregar" is disabled, shown above it. A product in the cart keeps its stepper. */
  lockReason?: TextKey;
};

export function AddToCartBar({ priceInfo, lockReason, ...button }: Props) {
  return (
    <View style={styles.bar}>
      <View style={styles.half}>
        <ProductPrice {...priceInfo} style="PDP" />
      </View>
      <View style={styles.half}>
        <AddToCartButton {...button} disabled={!!lockReason} />
        {lockReason && !button.quantity && <Text tx={lockReason} style={styles.reason} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: spacing.largest,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    paddingHorizontal: spacing.medium,
    paddingVertical: spacing.extraSmall,
    borderTopWidth: 1,
    borderColor: colors.palette.grey200,
    backgroundColor: colors.background,
  },
  half: { flex: 1 },
  reason: {
    ...typography.styles.bodyXsBold("", colors.palette.grey900),
    position: "absolute",
    bottom: spacing.semiHuge,
    left: 0,
    right: 0,
    textAlign: "center",
  },
});
