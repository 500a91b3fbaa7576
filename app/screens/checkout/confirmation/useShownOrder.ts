import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import type { AppNavigation, AppRoutes } from "@/navigation/params";
import { isCancelled } from "@/services/checkout/placedOrder";
import { resetCartState } from "@/store/cart/cart";
import { syncCartContextToParent } from "@/store/cart/cart.thunks";
import { notePayment } from "@/store/checkout/ecommerceCheckout";
import {
  selectPaymentSuccessOrderData,
  selectPaymentSuccessOrderError,
} from "@/store/checkout/order";
import { getPaymentSuccessOrder } from "@/store/checkout/order.thunks";
import { paymentOf } from "@/store/checkout/payments";
import { purchaseEventOf } from "@/store/checkout/purchaseEvent";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { logPurchase } from "@/utils/ecommerceEvents";

export function useShownOrder(params: AppRoutes["PaymentSuccess"]) {
  const { orderId, fromVerification = false, fromTracking = false } = params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const held = useAppSelector(selectPaymentSuccessOrderData);
  const error = useAppSelector(selectPaymentSuccessOrderError);
  const isThanked = useAppSelector(
    ({ ecommerceCheckout }) => paymentOf(ecommerceCheckout.payments, orderId)?.state === "thanked",
  );
  // Before and after this showing's own load the slice holds other orders. Drawn here, they would
  // stand above a link that cancels this one.
  const [order, setOrder] = useState(fromVerification ? held : null);
  const [hasAsked, setHasAsked] = useState(false);
  if (hasAsked && !order && held) setOrder(held);

  useEffect(() => {
    dispatch(resetCartState());
    dispatch(syncCartContextToParent());
    if (fromVerification) return;
    dispatch(getPaymentSuccessOrder(orderId, false, fromTracking));
    setHasAsked(true);
  }, [orderId, fromVerification, fromTracking, dispatch]);

  // The confirmation may show again, by a mail's link or after a restart, but it was bought once.
  useEffect(() => {
    if (!order || fromTracking || isThanked || isCancelled(order.orderDetail)) return;
    logPurchase(purchaseEventOf(order.orderDetail));
    dispatch(notePayment({ orderId, state: "thanked" }));
  }, [order, orderId, fromTracking, isThanked, dispatch]);

  return {
    order,
    hasFailed: !order && (fromVerification || (hasAsked && error !== null)),
    retry() {
      if (!orderId) return;
      if (fromVerification) navigation.replace("PaymentVerifying", { orderId });
      else dispatch(getPaymentSuccessOrder(orderId, false, fromTracking));
    },
  };
}
