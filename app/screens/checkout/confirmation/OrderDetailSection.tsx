import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { paymentLinesOf } from "@/screens/checkout/confirmation/orderTexts";
import { shared } from "@/screens/checkout/styles";
import type { PlacedOrder } from "@/services/checkout/placedOrder";
import { type TextKey, translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const KEY = "checkout.paymentSuccess.orderDetail";

export function OrderDetailSection({ order }: { order: PlacedOrder }) {
  const { firstName, document, phone } = order.clientProfile;
  return (
    <View style={[shared.block, shared.lineAbove]}>
      <Text role="heading" aria-level={2} tx={`${KEY}.title`} style={shared.heading} />
      <Fact
        picture={require("@/assets/images/Receipt.svg")}
        tx={`${KEY}.orderNumber`}
        lines={[order.orderId]}
      />
      <Fact
        picture={require("@/assets/images/PaymentMethod.svg")}
        tx={`${KEY}.paymentMethod`}
        lines={paymentLinesOf(order)}
      />
      <Fact
        picture={require("@/assets/images/PersonRecipient.svg")}
        tx={`${KEY}.recipient`}
        lines={[
          order.shippingData.address.receiverName || firstName,
          `${translate(`${KEY}.dni`)} ${document}`,
          `${translate(`${KEY}.phone`)} ${phone}`,
        ]}
      />
    </View>
  );
}

function Fact({ picture, tx, lines }: { picture: number; tx: TextKey; lines: string[] }) {
  return (
    <View accessible style={[shared.row, styles.top]}>
      <Image source={picture} contentFit="contain" style={styles.picture} />
      <View style={shared.fill}>
        <Text tx={tx} style={shared.strong} />
        {lines.map((line) => (
          <Text key={line} text={line} style={shared.detail} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: "flex-start" },
  picture: { width: spacing.huge, height: spacing.huge },
});
