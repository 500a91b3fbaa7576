import { useState } from "react";
import { MaximumQuantityModal } from "@/components/cart/MaximumQuantityModal";
import { CustomVModal } from "@/components/kit/CustomVModal";
import { ModalFrame } from "@/components/kit/ModalFrame";
import { navigate } from "@/navigation/ref";
import { ContainerReturnModal } from "@/screens/cart/ContainerReturnModal";
import type { OrderForm } from "@/services/cart/types";

type Props = {
  cart: OrderForm | null;
  isReady: boolean;
  /** The shopper has opened a sheet: the question about containers waits until the sheet closes. */
  hasSheet: boolean;
  /** The cart can't be delivered to the chosen place. */
  isIncompatible: boolean;
  lacksPlace: boolean;
  onChangeDelivery: () => void;
  onLeave: () => void;
};

export function CartQuestions({
  cart,
  isReady,
  hasSheet,
  isIncompatible,
  lacksPlace,
  ...on
}: Props) {
  const [isMaximumDismissed, setIsMaximumDismissed] = useState(false);

  const isOverMaximum = Boolean(cart?.maximumQuantityQuickCommerceReached);
  if (isMaximumDismissed && !isOverMaximum) setIsMaximumDismissed(false);

  function changeDelivery() {
    on.onChangeDelivery();
    if (isIncompatible) navigate("Delivery");
    else navigate("Delivery", { screen: "DeliveryOptions" });
  }

  if (!isReady) return null;
  if (isIncompatible || lacksPlace) {
    const card = (
      <CustomVModal
        preset="deliveryIncompatibility"
        isXVisible={false}
        secondaryButtonText={null}
        mainOnPress={changeDelivery}
      />
    );
    return <ModalFrame content={card} onBackdropPress={on.onLeave} />;
  }
  if (isOverMaximum && !isMaximumDismissed) {
    return (
      <MaximumQuantityModal
        visible
        maximumQuantity={cart?.maximumQuantityQuickCommerce}
        onClose={() => setIsMaximumDismissed(true)}
      />
    );
  }
  return cart?.items.length ? (
    <ContainerReturnModal mayOpen={!hasSheet} onLeave={on.onLeave} />
  ) : null;
}
