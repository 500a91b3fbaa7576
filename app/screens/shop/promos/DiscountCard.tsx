import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { getImageSource } from "@/components/shop/bankLogos";
import { usePromoModal } from "@/components/shop/PromoModalProvider";
import type { BankPromotion } from "@/services/shop/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey100, discountRed, grey200, grey700, grey800 } = colors.palette;

export function DiscountCard({ promotion }: { promotion: BankPromotion }) {
  const { handlePressPromo } = usePromoModal();
  const { bank, card, title, validText, discountTextInfo } = promotion;
  const logo = getImageSource(bank.image || card.image);
  return (
    <View>
      <View accessible style={styles.card}>
        <View style={styles.offer}>
          <Text style={styles.figure}>
            {discountTextInfo ? promotion.discountPercentage : `${promotion.installments} `}
            <Text
              tx={discountTextInfo ? "promoScreen.percentage" : "promoScreen.installments"}
              style={discountTextInfo ? styles.figure : styles.unit}
            />
          </Text>
          <Text
            text={discountTextInfo || translate("promoScreen.noInterest")}
            adjustsFontSizeToFit
            numberOfLines={1}
            style={styles.info}
          />
        </View>
        <View style={styles.words}>
          {logo && (
            <Image
              source={logo}
              alt={bank.name || card.name}
              contentFit="contain"
              style={styles.logo}
            />
          )}
          <Text text={title} style={styles.title} />
          <Text text={validText} style={styles.validity} />
        </View>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate("promoScreen.legalOf", { title })}
        activeOpacity={0.7}
        onPress={() => handlePressPromo(promotion)}
        style={styles.legal}
      >
        <Text tx="promoScreen.legalLabel" style={styles.legalText} />
        <Icon icon="caretDown" size={spacing.medium} color={blue100} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: spacing.medium },
  offer: {
    width: spacing.giantxl,
    minHeight: spacing.largest,
    alignItems: "center",
    justifyContent: "center",
    padding: spacing.tiny,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.small,
  },
  figure: typography.styles.h2("", discountRed),
  unit: typography.styles.BodyMBold("", discountRed),
  info: typography.styles.bodyXs("", grey800),
  words: { flex: 1, justifyContent: "center", gap: spacing.tiny },
  logo: { width: 56, height: 35 },
  title: typography.styles.bodySBold("", darkGrey100),
  validity: typography.styles.bodyXs("", grey700),
  legal: {
    height: spacing.semiHugeXl,
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.medium,
  },
  legalText: typography.styles.bodySBold("", blue100),
});
