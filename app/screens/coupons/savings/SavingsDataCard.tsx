import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { Chip } from "@/components/nvl/Chip";
import { savingsStyles } from "@/screens/coupons/savings/savingsStyles";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const savingsPiggy = require("@/assets/images/savingsPiggy.svg");
const fullCoin = require("@/assets/images/fullCoin.svg");
const halfCoin = require("@/assets/images/halfCoin.svg");

const QuestionMark = () => <Icon icon="feedback" size={16} color={colors.palette.neutral100} />;

type Props = {
  /** Formatted amounts: what was paid, what was saved, and the price before discounts. */
  savingsData: { totalAmount: string; discountAmount: string; totalWithDiscountAmount: string };
  onPressInfo: () => void;
};

export function SavingsDataCard({ savingsData, onPressInfo }: Props) {
  const { totalAmount, discountAmount, totalWithDiscountAmount } = savingsData;
  return (
    <View style={styles.all}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate("savings.explain")}
        activeOpacity={0.7}
        hitSlop={spacing.small}
        onPress={onPressInfo}
        style={styles.info}
      >
        <Chip tx="savings.lastMonth" RightAccessory={QuestionMark} style={styles.chip} />
      </TouchableOpacity>
      <Image source={savingsPiggy} contentFit="contain" style={styles.piggy} />
      <ReadAs label={`${translate("savings.whatYouSaved")} ${discountAmount}`}>
        <Text tx="savings.whatYouSaved" weight="medium" style={savingsStyles.centred} />
        <Text text={discountAmount} weight="bold" style={styles.saved} />
      </ReadAs>
      <View style={savingsStyles.row}>
        <Amount tx="savings.whatYouBought" picture={fullCoin} amount={totalWithDiscountAmount} />
        <Amount tx="savings.whatYouPaid" picture={halfCoin} amount={totalAmount} />
      </View>
    </View>
  );
}

function Amount({ tx, picture, amount }: { tx: TextKey; picture: number; amount: string }) {
  return (
    <ReadAs label={`${translate(tx)} ${amount}`} style={[savingsStyles.card, styles.amount]}>
      <Text tx={tx} size="xs" style={savingsStyles.centred} />
      <Image source={picture} contentFit="contain" style={styles.coin} />
      <Text text={amount} weight="bold" style={savingsStyles.centred} />
    </ReadAs>
  );
}

const styles = StyleSheet.create({
  all: { gap: spacing.small },
  info: { position: "absolute", right: 0, zIndex: 1 },
  chip: { gap: spacing.tiny },
  piggy: { alignSelf: "center", width: 96, height: 96, marginTop: spacing.small },
  saved: { fontSize: 40, lineHeight: 48, textAlign: "center", color: colors.palette.blue100 },
  amount: {
    flex: 1,
    gap: spacing.tiny,
    paddingVertical: spacing.small,
    paddingHorizontal: spacing.tiny,
  },
  coin: { height: 36 },
});
