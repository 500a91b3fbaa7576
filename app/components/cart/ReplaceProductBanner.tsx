import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { IconAndTexts } from "@/components/cart/IconAndTexts";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey300 } = colors.palette;

type Props = { option?: { title: string; description: string }; onPress: () => void };

/** Shows what the store will do if a product is missing, or asks the shopper to choose. */
export function ReplaceProductBanner({ option, onPress }: Props) {
  const link = translate(`checkout.cart.replaceProduct.${option ? "buttonEdit" : "button"}`);
  return (
    <View style={styles.card}>
      <IconAndTexts
        icon="productReplace"
        title={option?.title || translate("checkout.cart.replaceProduct.title")}
        description={option?.description || translate("checkout.cart.replaceProduct.description")}
      />
      <TouchableOpacity
        accessibilityLabel={link}
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={onPress}
        style={styles.link}
      >
        {option && <Icon icon="edit" size={14} color={blue100} />}
        <Text text={option ? link : ` + ${link}`} style={styles.linkText} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: spacing.medium,
    paddingBottom: spacing.tiny,
    borderWidth: 1,
    borderColor: grey300,
    borderRadius: spacing.extraSmall,
  },
  link: {
    minHeight: spacing.semiHugeXl,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
  },
  linkText: { ...typography.styles.bodySBold("", blue100), flexShrink: 1 },
});
