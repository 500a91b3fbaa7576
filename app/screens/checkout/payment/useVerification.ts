import { CommonActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { showErrorToast } from "@/components/kit/toasts";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/navigation/params";
import { orderSegment } from "@/services/checkout/OrderApi";
import { resetCheckoutState, verificationFailed } from "@/store/checkout/ecommerceCheckout";
import { verifyPayment } from "@/store/checkout/order.thunks";
import { useAppDispatch } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { remove, save } from "@/utils/storage";

const { PENDING_DEEP_LINK } = Constants.ASYNC_STORAGE;

/** Behind a confirmation these would show a cart that is paid, and lead to paying it. */
const FINISHED = ["Cart", "DeliveryOrder", "Payment", "PaymentSuccess"];

/** Leads on to the order's confirmation or back to the payment, unless the screen is left first. */
export function useVerification(orderId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();

  useEffect(() => {
    const segment = orderSegment(orderId);
    if (!segment) return navigation.popTo("Payment");

    let isShown = true;
    // Should the app be killed now, its next start follows this link and verifies again.
    save(PENDING_DEEP_LINK, `/checkout/orderPlaced?og=${segment}`);
    dispatch(verifyPayment(orderId, () => isShown)).then((isVerified) => {
      if (!isShown) return;
      if (isVerified) {
        showConfirmation(navigation, orderId);
        dispatch(resetCheckoutState());
        return;
      }
      dispatch(verificationFailed(orderId));
      showErrorToast({ text: translate("checkout.paymentVerifying.error") });
      navigation.popTo("Payment");
    });
    return () => {
      isShown = false;
      remove(PENDING_DEEP_LINK);
    };
  }, [orderId, navigation, dispatch]);
}

function showConfirmation(navigation: AppNavigation, orderId: string) {
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !FINISHED.includes(name));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
  navigation.replace("PaymentSuccess", { orderId, fromVerification: true });
}
