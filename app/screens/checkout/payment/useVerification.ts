import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { hideToast, showErrorToast } from "@/components/kit/toasts";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/navigation/params";
import { navigationRef } from "@/navigation/ref";
import { withoutCheckout } from "@/screens/checkout/payment/withoutCheckout";
import { orderSegment } from "@/services/checkout/OrderApi";
import { confirmedOrders } from "@/store/checkout/confirmedOrders";
import {
  reloadPaymentPage,
  resetCheckoutState,
  verificationStarted,
} from "@/store/checkout/ecommerceCheckout";
import { verifyPayment } from "@/store/checkout/order.thunks";
import { forgetDoubt, rememberDoubt } from "@/store/checkout/paymentInDoubt";
import { useAppDispatch } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { remove, save } from "@/utils/storage";

const { PENDING_DEEP_LINK } = Constants.ASYNC_STORAGE;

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
    // From now on, so that whoever leaves before the answer is warned on the payment step.
    if (!confirmedOrders.has(orderId)) {
      dispatch(verificationStarted(orderId));
      rememberDoubt(orderId);
    }
    dispatch(verifyPayment(orderId, () => isShown)).then((isVerified) => {
      if (!isShown) return;
      if (isVerified) {
        // An earlier attempt's "not verified" may still stand.
        hideToast();
        const root = navigationRef.getRootState();
        if (root) navigationRef.resetRoot(withoutCheckout(root));
        navigation.replace("PaymentSuccess", { orderId, fromVerification: true });
        dispatch(resetCheckoutState());
        forgetDoubt();
        return;
      }
      dispatch(reloadPaymentPage());
      showErrorToast({ text: translate("checkout.paymentVerifying.error") });
      navigation.popTo("Payment");
    });
    return () => {
      isShown = false;
      remove(PENDING_DEEP_LINK);
    };
  }, [orderId, navigation, dispatch]);
}
