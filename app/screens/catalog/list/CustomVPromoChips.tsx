import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { NVLPromoTag } from "@/components/catalog/NVLPromoTag";
import { ownCardOf } from "@/components/catalog/ownCardOf";
import type { ProductBenefit } from "@/services/catalog/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { red100 } = colors.palette;

const icons: Partial<Record<string, IconName>> = {
  PROMO: "promo",
  COMBINABLE: "installments",
  AHORA_12: "installments",
};

type Props = { benefits: ProductBenefit[]; isMyNorvale: boolean };

export function CustomVPromoChips({ benefits, isMyNorvale }: Props) {
  if (isMyNorvale) return <NVLPromoTag type="miNorvale" text={translate("product.loyaltyTag")} />;
  if (benefits.length === 0) return null;
  return (
    <View style={styles.chips}>
      {benefits.map(({ type, name }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a recycled tile should reuse its chips
        <PromoChip key={place} type={type} text={name.toUpperCase()} />
      ))}
    </View>
  );
}

function PromoChip({ type, text }: { type: string; text: string }) {
  const card = ownCardOf({ type });
  if (card) return <NVLPromoTag type={card} text={text} />;
  return (
    <View style={styles.badge}>
      <Icon icon={icons[type]} size={spacing.smallLarge} color={red100} />
      <Text text={text} numberOfLines={1} adjustsFontSizeToFit style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.tiny },
  badge: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    marginBottom: spacing.extraSmall,
    paddingHorizontal: spacing.extraSmall,
    borderWidth: 1,
    borderColor: red100,
    borderRadius: spacing.medium,
  },
  text: { ...typography.styles.bodyXsBold("", red100), flexShrink: 1 },
});
