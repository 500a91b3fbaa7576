import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { mapSubCartsToBottomSheetFormat } from "@/components/cart/subCartCards";
import { CustomButton } from "@/components/kit/CustomButton";
import { NVLButton } from "@/components/nvl/NVLButton";
import type { AppRoutes } from "@/routes/params";
import { navigate } from "@/routes/ref";
import { CartsSection } from "@/screens/checkout/confirmation/CartsSection";
import { ConfirmationHeader } from "@/screens/checkout/confirmation/ConfirmationHeader";
import { DeliverySection } from "@/screens/checkout/confirmation/DeliverySection";
import { OrderDetailSection } from "@/screens/checkout/confirmation/OrderDetailSection";
import { OrderSummarySection } from "@/screens/checkout/confirmation/OrderSummarySection";
import { PurchaseCancelBottomSheet } from "@/screens/checkout/confirmation/PurchaseCancelBottomSheet";
import { PurchasedProductsList } from "@/screens/checkout/confirmation/PurchasedProductsList";
import { shared } from "@/screens/checkout/styles";
import type { PaymentSuccessOrder } from "@/services/checkout/placedOrder";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";
import { formatCurrencyCart } from "@/utils/money";

type Props = AppRoutes["PaymentSuccess"] & { order: PaymentSuccessOrder };

export function Confirmation({ order: { orderDetail, subCarts }, ...params }: Props) {
  const [selectedCartId, setSelectedCartId] = useState<string>();
  const [isCancelling, setIsCancelling] = useState(false);
  const carts = mapSubCartsToBottomSheetFormat(subCarts);
  const nextCart = carts.find(({ id }) => id === selectedCartId);

  return (
    <>
      <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false}>
        <ConfirmationHeader order={orderDetail} {...params} />
        {carts.length > 0 && (
          <CartsSection
            carts={carts}
            selectedCartId={selectedCartId}
            onCartSelect={setSelectedCartId}
          />
        )}
        <DeliverySection order={orderDetail} />
        <OrderDetailSection order={orderDetail} />
        <OrderSummarySection order={orderDetail} />
        <PurchasedProductsList products={orderDetail.items} />
        <CustomButton
          type="textOnly"
          title={translate("checkout.paymentSuccess.purchaseCancel")}
          onPress={() => setIsCancelling(true)}
          style={styles.cancel}
        />
      </ScrollView>
      {nextCart && (
        <View style={[shared.block, shared.lineAbove]}>
          <View accessible style={shared.row}>
            <Text tx="checkout.total" style={[shared.heading, shared.fill]} />
            <Text text={formatCurrencyCart(nextCart.total)} style={shared.heading} />
          </View>
          <NVLButton
            tx="checkout.continue"
            onPress={() =>
              navigate("Commerce", { screen: "Cart", params: { groupId: nextCart.id } })
            }
            style={styles.next}
          />
        </View>
      )}
      <PurchaseCancelBottomSheet
        visible={isCancelling}
        onClose={() => setIsCancelling(false)}
        orderId={params.orderId}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cancel: { alignSelf: "center", marginVertical: spacing.medium },
  next: { width: "100%" },
});
