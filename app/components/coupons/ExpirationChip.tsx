import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Chip } from "@/components/nvl/Chip";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { warningBackground, warningText } = colors.palette;

type Expiration = { tx: TextKey; icon: IconName };

const soon: Expiration = { tx: "coupon.expirationTexts.expireInNDays", icon: "fire" };
const expirations: Readonly<Record<number, Expiration>> = {
  0: { tx: "coupon.expirationTexts.today", icon: "fireFilled" },
  1: { tx: "coupon.expirationTexts.tomorrow", icon: "fire" },
  2: soon,
  3: soon,
};

type Props = { daysLeftToExpire?: number; containerStyle?: StyleProp<ViewStyle> };

export function ExpirationChip({ daysLeftToExpire = -1, containerStyle }: Props) {
  const expiration = expirations[daysLeftToExpire];
  if (!expiration) return null;
  const days = translate("coupon.expirationTexts.days", { count: daysLeftToExpire });
  return (
    <Chip
      tx={expiration.tx}
      txOptions={{ days }}
      LeftAccessory={() => <Icon icon={expiration.icon} size={16} color={warningText} />}
      style={[styles.chip, containerStyle]}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  chip: {
    width: "100%",
    justifyContent: "space-between",
    paddingHorizontal: spacing.tiny,
    borderRadius: 12,
    backgroundColor: warningBackground,
  },
  text: { fontFamily: typography.primary.bold, fontSize: 12, color: warningText },
});
