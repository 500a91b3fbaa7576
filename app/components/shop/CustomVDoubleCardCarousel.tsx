import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { LoopingCarousel } from "@/components/kit/LoopingCarousel";
import { getBankImageSource } from "@/components/shop/bankLogos";
import type { BankPromotion } from "@/services/shop/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { capitalize } from "@/utils/names";

export const BANK_PAGE_HEIGHT = 128;

/** Shows two promotions on each page. A single promotion on the last page takes the whole width. */
export function CustomVDoubleCardCarousel({ promos }: { promos: BankPromotion[] }) {
  const pages = groupPromosInPages(promos);
  return (
    <LoopingCarousel
      key={pages.length}
      items={pages}
      height={BANK_PAGE_HEIGHT}
      renderItem={(page) => (
        <View style={styles.page}>
          {page.map((promo) => (
            <BankPromoCard key={promo.id} promo={promo} />
          ))}
        </View>
      )}
    />
  );
}

function groupPromosInPages(promos: BankPromotion[]): BankPromotion[][] {
  return promos.flatMap((_, at) => (at % 2 === 0 ? [promos.slice(at, at + 2)] : []));
}

function BankPromoCard({ promo }: { promo: BankPromotion }) {
  const { bank, card, discountPercentage, promotionCard } = promo;
  return (
    <View accessible style={styles.card}>
      <Image
        source={getBankImageSource(bank.image || card.image)}
        alt={bank.name || card.name}
        contentFit="contain"
        style={styles.logo}
      />
      <Text
        text={translate("home.percentOff", { percent: discountPercentage })}
        style={styles.discount}
      />
      <Text text={capitalize(promotionCard.cardText)} numberOfLines={2} style={styles.days} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** The vertical padding leaves room for the cards' shadows. */
  page: { flex: 1, flexDirection: "row", gap: spacing.medium, paddingVertical: spacing.tiny },
  card: {
    ...shadows.softMini,
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.extraSmall,
    borderWidth: 1,
    borderColor: colors.palette.grey150,
    borderRadius: spacing.small,
    backgroundColor: colors.background,
  },
  logo: { width: 82, height: 40 },
  discount: typography.styles.h4("", colors.palette.blue300),
  days: { ...typography.styles.bodyXs("", colors.palette.grey700), textAlign: "center" },
});
