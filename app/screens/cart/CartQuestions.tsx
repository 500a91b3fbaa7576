import { useState } from "react";
import { Modal } from "react-native";
import { MaximumQuantityModal } from "@/components/cart/MaximumQuantityModal";
import { CustomVModal } from "@/components/kit/CustomVModal";
import { ModalFrame } from "@/components/kit/ModalFrame";
import { navigate } from "@/navigation/ref";
import { ContainerReturnModal } from "@/screens/cart/ContainerReturnModal";
import type { CartVisit } from "@/screens/cart/useCartVisit";
import { CART_ERROR_KINDS } from "@/services/cart/errors";

const stay = () => {};

type Props = { visit: CartVisit; hasIncompatibility?: boolean };

/** What the page asks or says by itself, one thing at a time. */
export function CartQuestions({ visit, hasIncompatibility = false }: Props) {
  const { cart, hasLines, isReady, error } = visit;
  const [isToldIncompatible, setIsToldIncompatible] = useState(hasIncompatibility);
  const [isMaximumDismissed, setIsMaximumDismissed] = useState(false);

  const isIncompatible = isToldIncompatible || (hasLines && cart?.requiresDeliveryChange);
  const lacksPlace = error === CART_ERROR_KINDS.MISSING_REGIONALIZATION;
  const isOverMaximum = Boolean(cart?.maximumQuantityQuickCommerceReached);
  if (isMaximumDismissed && !isOverMaximum) setIsMaximumDismissed(false);

  function changeDelivery() {
    setIsToldIncompatible(false);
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
    return (
      <Modal onRequestClose={stay} statusBarTranslucent transparent>
        <ModalFrame content={card} onBackdropPress={stay} />
      </Modal>
    );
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
  return hasLines && <ContainerReturnModal />;
}
