import type { ImageProps } from "expo-image";
import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Image } from "@/components/base/Image";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const SAD_CART = require("@/assets/images/emptyCartSad.svg");

type Props = { isInitialLoading: boolean; onRepeatLastPurchase: () => void };

export function CartEmptyScreen({ isInitialLoading, onRepeatLastPurchase }: Props) {
  if (isInitialLoading) {
    const picture = require("@/assets/images/QuickDelivery.svg");
    return <Message picture={picture} title="checkout.cart.loadingCart" />;
  }
  return (
    <Message picture={SAD_CART} title="checkout.cart.noCartTitle">
      <CustomButton
        type="outlined"
        title={translate("checkout.cart.repeatLastPurchase")}
        onPress={onRepeatLastPurchase}
        style={styles.button}
      />
    </Message>
  );
}

export function CartEmptiedScreen() {
  return (
    <Message picture={SAD_CART} title="checkout.cart.emptyCartTitle">
      <Text tx="checkout.cart.emptyCartSubtitle" style={styles.text} />
    </Message>
  );
}

type MessageProps = { picture: ImageProps["source"]; title: TextKey; children?: ReactNode };

function Message({ picture, title, children }: MessageProps) {
  // Centres the message between the page's header and footer.
  const minHeight = useWindowDimensions().height - 400;
  return (
    <View style={[styles.column, { minHeight }]}>
      <Image source={picture} contentFit="contain" style={styles.picture} />
      <SpokenText tx={title} style={styles.title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.small,
    padding: spacing.medium,
  },
  picture: { width: 120, height: 120 },
  title: { ...typography.styles.h4("", colors.palette.darkGrey200), textAlign: "center" },
  text: { ...typography.styles.bodyS("", colors.palette.grey800), textAlign: "center" },
  button: { width: "100%", maxWidth: 280 },
});
