import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { getFormattedPrice } from "@/screens/branches/calculator/getFormattedPrice";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const { green150, grey800, grey900 } = colors.palette;
const { bold, medium, regular } = typography.primary;

const LOOKS = {
  total: { whole: 24, cents: 14, style: { color: green150, fontFamily: bold } },
  line: { whole: 20, cents: 12, style: { color: grey900, fontFamily: bold } },
  plain: { whole: 16, cents: 12, style: { color: grey900, fontFamily: medium } },
  discount: { whole: 16, cents: 12, style: { color: green150, fontFamily: medium } },
  former: {
    whole: 14,
    cents: 10,
    style: { color: grey800, fontFamily: regular, textDecorationLine: "line-through" },
  },
} as const;

export function Amount({ value, look }: { value: number; look: keyof typeof LOOKS }) {
  const { whole, cents, style } = LOOKS[look];
  const { formattedAmount, formattedCents } = getFormattedPrice(value);
  const amount = look === "discount" ? `-${formattedAmount}` : formattedAmount;
  const price = `${amount},${formattedCents}`;
  return (
    <ReadAs
      label={look === "former" ? translate("price.before", { price }) : price}
      style={styles.amount}
    >
      <Text text={amount} style={[style, { fontSize: whole, lineHeight: whole * 1.2 }]} />
      <Text text={formattedCents} style={[style, { fontSize: cents, lineHeight: cents * 1.4 }]} />
    </ReadAs>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: "row", gap: 1 } });
