import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import { WindowLayer } from "@/components/kit/WindowLayer";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Props = { visible: boolean; onClose: () => void; maximumQuantity?: number };

/** Quick delivery has a maximum of units for each purchase. */
export function MaximumQuantityModal({ visible, onClose, maximumQuantity = 0 }: Props) {
  return (
    <WindowLayer
      animationType="fade"
      aria-label={translate("checkout.cart.maximumQuantityModal.title")}
      onLeave={onClose}
      transparent
      visible={visible}
    >
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Image source={require("@/assets/images/warning.svg")} style={styles.picture} />
          <Text
            accessibilityRole="header"
            tx="checkout.cart.maximumQuantityModal.title"
            style={styles.title}
          />
          <Text
            tx="checkout.cart.maximumQuantityModal.subtitle"
            txOptions={{ quantity: maximumQuantity }}
            style={styles.text}
          />
          <CustomButton
            title={translate("checkout.cart.maximumQuantityModal.button")}
            onPress={onClose}
          />
        </View>
      </View>
    </WindowLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: spacing.large,
    backgroundColor: palette.blackLabel,
  },
  card: {
    width: "100%",
    maxWidth: 400,
    gap: spacing.medium,
    padding: spacing.large,
    borderRadius: spacing.medium,
    backgroundColor: palette.neutral100,
  },
  picture: { width: 56, height: 56, alignSelf: "center" },
  title: { ...typography.styles.h4("", palette.darkGrey200), textAlign: "center" },
  text: { ...typography.styles.bodyS("", palette.grey800), textAlign: "center" },
});
