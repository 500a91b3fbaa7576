import { Pressable, StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatPrice } from "@/utils/money";

const { blueScanner, grey800, grey900 } = colors.palette;

type Props = {
  cardImages: Record<string, number>;
  onPress: () => void;
  priceWithoutTax?: number;
};

export function PaymentMethodsPreview({ cardImages, onPress, priceWithoutTax }: Props) {
  return (
    <View style={styles.block}>
      <Text tx="plp.paymentMethodsTitle" style={[styles.inset, styles.title]} />
      <View style={[styles.inset, styles.logos]}>
        {Object.entries(cardImages).map(([name, image]) => (
          <Image
            key={name}
            source={image}
            contentFit="contain"
            contentPosition="left"
            style={styles.logo}
          />
        ))}
      </View>
      <Pressable
        accessibilityRole="button"
        hitSlop={spacing.small}
        onPress={onPress}
        style={[styles.inset, styles.link]}
      >
        <Text tx="plp.paymentMethodsLink" style={styles.linkText} />
      </Pressable>
      <PriceWithoutTax price={priceWithoutTax} />
    </View>
  );
}

export function PriceWithoutTax({ price = 0 }: { price?: number }) {
  if (price <= 0) return null;
  return (
    <Text
      tx="pdp.priceWithoutTax"
      txOptions={{ price: formatPrice(price) }}
      style={[styles.inset, styles.small]}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.extraSmall },
  inset: { marginHorizontal: spacing.medium },
  title: typography.styles.bodyXsBold("", grey900),
  logos: { flexDirection: "row", flexWrap: "wrap" },
  logo: { width: spacing.huge, height: spacing.large },
  link: { alignSelf: "flex-start" },
  linkText: typography.styles.bodySBold("", blueScanner),
  small: typography.styles.bodyXs("", grey800),
});
