import { StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { LinePicture } from "@/components/cart/LinePicture";
import type { Picture } from "@/components/cart/types";
import { CustomButton } from "@/components/kit/CustomButton";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Props = {
  productName: string;
  productImage: Picture;
  onUndo: () => void;
  onClose: () => void;
};

export function ProductDeletedBanner({ productName, productImage, onUndo, onClose }: Props) {
  return (
    <View style={styles.banner}>
      <View style={styles.product}>
        <LinePicture image={productImage} size={56} />
        <View style={styles.texts}>
          <SpokenText tx="checkout.cart.productDeletedTitle" style={styles.title} />
          <Text text={productName} numberOfLines={2} style={styles.name} />
        </View>
      </View>
      <View style={styles.actions}>
        <CustomButton
          type="text"
          title={translate("checkout.cart.undo")}
          onPress={onUndo}
          textStyle={styles.action}
        />
        <CustomButton
          type="text"
          title={translate("checkout.cart.close")}
          onPress={onClose}
          textStyle={styles.action}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingTop: spacing.small,
    paddingHorizontal: spacing.medium,
    paddingBottom: spacing.tiny,
    borderBottomWidth: 1,
    borderColor: palette.grey200,
    backgroundColor: palette.grey50,
  },
  product: { flexDirection: "row", alignItems: "center", gap: spacing.small, minHeight: 56 },
  texts: { flex: 1 },
  title: typography.styles.bodySBold("", palette.darkGrey200),
  name: typography.styles.bodyS("", palette.grey800),
  action: { color: palette.darkBlue100 },
  actions: { flexDirection: "row", justifyContent: "center", gap: spacing.medium },
});
