import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { type PriceInfo, PriceStyle, spokenPrice, struckPrice } from "@/store/catalog/prices";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatCurrency } from "@/utils/money";

const { blue350, discountRed, grey900, listEmptyText, miNorvalePurple } = colors.palette;

const priceColors: Record<PriceStyle, string> = {
  miNorvale: miNorvalePurple,
  discount: discountRed,
  PROMO: discountRed,
  regular: blue350,
  COMBINABLE: blue350,
};

type Props = Partial<PriceInfo> & {
  /** "PDP" is the larger, stacked block of the product page. */
  style?: "PDP";
  singleLine?: boolean;
};

export function ProductPrice({ style, singleLine = false, ...info }: Props) {
  const { price, priceType = PriceStyle.REGULAR, caption } = info;
  const before = struckPrice(info);
  const isPage = style === "PDP";
  const fit = { adjustsFontSizeToFit: true, numberOfLines: singleLine ? 1 : undefined };
  return (
    <ReadAs label={spokenPrice(info)} style={!isPage && styles.row}>
      <Text
        {...fit}
        text={formatCurrency(price)}
        style={[isPage ? styles.pagePrice : styles.price, { color: priceColors[priceType] }]}
      />
      {before !== undefined && (
        <Text {...fit} text={formatCurrency(before)} style={styles.before} />
      )}
      {!!caption && (
        <Text
          text={caption}
          style={priceType === PriceStyle.COMBINABLE ? styles.installments : styles.caption}
        />
      )}
    </ReadAs>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.extraSmall,
  },
  price: { ...typography.styles.BodyMBold(), maxWidth: "100%" },
  pagePrice: { ...typography.styles.h4(), maxWidth: "100%" },
  before: {
    ...typography.styles.bodyS("", blue350),
    maxWidth: "100%",
    textDecorationLine: "line-through",
  },
  installments: typography.styles.bodyXs("", listEmptyText),
  caption: { ...typography.styles.bodyXsBold("", grey900), textTransform: "uppercase" },
});
