import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { type TextKey, type TextOptions, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { formatSpanishPrice } from "@/utils/money";

const { blue100, grey800, neutral100, purple200, red300 } = colors.palette;

const presets = {
  default: { color: blue100 },
  miNV: { color: purple200 },
  magno: { color: grey800 },
  promotion: { color: neutral100 },
} satisfies Record<string, TextStyle>;

type Props = {
  price?: number;
  preset?: keyof typeof presets;
  /** Adds "c/u" ("each") to the price. */
  each?: boolean;
  /** The price before a discount. If it is given, a tag for the discount replaces the label. */
  crossedOutPrice?: number | false;
  labelTx?: TextKey;
  labelTxOption?: TextOptions;
  textLabelStyle?: StyleProp<TextStyle>;
  txDescription?: TextKey;
  txOptionDescription?: TextOptions;
  textDescription?: string;
  sizePrice?: TextProps["size"];
  weightPrice?: TextProps["weight"];
  sizeEachText?: TextProps["size"];
  weightEachText?: TextProps["weight"];
  style?: StyleProp<ViewStyle>;
  priceStyle?: StyleProp<TextStyle>;
};

function amount(price?: number) {
  if (price === undefined || !Number.isFinite(price)) return undefined;
  return translate("price.priceFormat", { price: formatSpanishPrice(price) });
}

export function Price({
  price,
  preset = "default",
  each = false,
  crossedOutPrice,
  labelTx,
  labelTxOption,
  textLabelStyle,
  txDescription,
  txOptionDescription,
  textDescription,
  sizePrice = "xxl",
  weightPrice = "bold",
  sizeEachText = "sm",
  weightEachText = "bold",
  style,
  priceStyle,
}: Props) {
  const look = presets[preset];
  const formerPrice = crossedOutPrice ? amount(crossedOutPrice) : undefined;
  return (
    <View style={[styles.block, style]}>
      {labelTx && !formerPrice && (
        <Text size="sm" tx={labelTx} txOptions={labelTxOption} style={textLabelStyle} />
      )}
      {formerPrice && (
        <View style={styles.tag}>
          <Text tx="price.promotion" style={styles.tagText} />
        </View>
      )}
      <View style={styles.amounts}>
        <Text size={sizePrice} weight={weightPrice} style={[look, priceStyle]}>
          {amount(price)}
        </Text>
        {each && <Text size={sizeEachText} weight={weightEachText} tx="price.c_u" style={look} />}
      </View>
      {formerPrice && (
        <ReadAs label={translate("price.before", { price: formerPrice })}>
          <Text text={formerPrice} size="xl" weight="bold" style={[look, styles.crossedOut]} />
        </ReadAs>
      )}
      {(txDescription || textDescription) && (
        <Text size="xs" tx={txDescription} txOptions={txOptionDescription} text={textDescription} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: "90%", alignSelf: "center" },
  tag: {
    alignSelf: "flex-start",
    paddingHorizontal: spacing.extraSmall,
    borderWidth: 1,
    borderColor: red300,
    borderRadius: 100,
  },
  tagText: { fontSize: 12, lineHeight: 18, color: red300 },
  amounts: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline" },
  crossedOut: { textDecorationLine: "line-through" },
});
