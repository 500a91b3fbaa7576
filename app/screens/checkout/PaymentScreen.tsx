import { useNavigation } from "@react-navigation/native";
import { ErrorVScreen } from "@/components/checkout/ErrorVScreen";
import { Spinner } from "@/components/kit/Spinner";
import type { AppNavigation } from "@/navigation/params";
import { PaymentFrame } from "@/screens/checkout/payment/PaymentFrame";
import { PaymentPage } from "@/screens/checkout/payment/PaymentPage";
import { getCheckoutPaymentLink } from "@/store/checkout/ecommerceCheckout.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

/** The third step of the checkout. */
export function PaymentScreen() {
  return (
    <PaymentFrame>
      <Content />
    </PaymentFrame>
  );
}

function Content() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const checkout = useAppSelector((state) => state.ecommerceCheckout);
  const { checkoutPaymentLinkData: link, unverifiedOrderId, hasPaymentFailed } = checkout;
  const verify = (orderId: string) => navigation.navigate("PaymentVerifying", { orderId });

  if (checkout.loadingCheckoutPaymentLink || link?.redirectUrl === "") return <Spinner />;
  if (link) {
    return <PaymentPage key={checkout.pageVisit} address={link.redirectUrl} verify={verify} />;
  }
  // Whoever may have paid gets a new link only by asking for one on the delivery step.
  if (unverifiedOrderId && !checkout.errorCheckoutPaymentLink) {
    return (
      <ErrorVScreen
        message={translate("checkout.paymentVerifying.error")}
        buttonTitle={translate("checkout.paymentVerifying.again")}
        buttonAction={() => verify(unverifiedOrderId)}
      />
    );
  }
  return (
    <ErrorVScreen
      {...(hasPaymentFailed && {
        title: translate("checkout.payment.failed"),
        message: translate("genericErrorText.description"),
      })}
      buttonAction={() => dispatch(getCheckoutPaymentLink())}
    />
  );
}
