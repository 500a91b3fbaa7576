import { useRef, useState } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { WebView } from "@/platform/webView";
import { PaymentNotice } from "@/screens/checkout/payment/PaymentNotice";
import { paymentStepOf } from "@/screens/checkout/payment/paymentStepOf";
import { orderPlaced, paymentFailed, reloadPaymentPage } from "@/store/checkout/ecommerceCheckout";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { openAddress } from "@/utils/openAddress";
import { extractOrderId, isOrderPlacedUrl } from "@/utils/paymentLinks";

type Props = { address: string; verify: (orderId: string) => void };

/** One visit to the shop's payment page. */
export function PaymentPage({ address, verify }: Props) {
  const dispatch = useAppDispatch();
  const checkout = useAppSelector((state) => state.ecommerceCheckout);
  const isInFront = useIsInFront();
  const isPlaced = useRef(false);
  const hasOpenedProvider = useRef(false);
  const [isHandedOver, setIsHandedOver] = useState(false);
  const [isBroken, setIsBroken] = useState(false);

  function handOver(url: string) {
    // Where nothing takes the address, the page's other ways to pay remain.
    openAddress(url).then(
      () => setIsHandedOver(true),
      () => {},
    );
  }

  function shouldLoad(url: string): boolean {
    const step = paymentStepOf(url);
    if (step === "failure" && extractOrderId(url) && !isPlaced.current) dispatch(paymentFailed());
    if (step === "providerApp") handOver(url);
    if (step === "providerPage" && !hasOpenedProvider.current) {
      hasOpenedProvider.current = true;
      handOver(url);
    }
    return step === "page";
  }

  function onAddressChange(url: string) {
    const orderId = isOrderPlacedUrl(url) && extractOrderId(url);
    if (!orderId || isPlaced.current) return;
    isPlaced.current = true;
    // A paid link leads here at every visit: verifying each time would never end.
    if (orderId === checkout.placedOrderId) return;
    dispatch(orderPlaced(orderId));
    verify(orderId);
  }

  function notice() {
    const inDoubt = checkout.placedOrderId ?? checkout.unverifiedOrderId;
    if (inDoubt) {
      return (
        <PaymentNotice
          tx="checkout.paymentVerifying.error"
          action={{ tx: "checkout.paymentVerifying.again", onPress: () => verify(inDoubt) }}
        />
      );
    }
    if (isBroken || isHandedOver) {
      return (
        <PaymentNotice
          tx={isBroken ? "checkout.payment.broken" : "checkout.payment.handedOver"}
          action={{ tx: "checkout.payment.reload", onPress: () => dispatch(reloadPaymentPage()) }}
        />
      );
    }
    return checkout.hasPaymentFailed && <PaymentNotice tx="checkout.payment.failedAndRetry" />;
  }

  return (
    <>
      {isInFront && notice()}
      <WebView
        address={address}
        label={translate("checkout.payment.page")}
        androidLayerType="software"
        shouldLoad={shouldLoad}
        onAddressChange={onAddressChange}
        onFailure={() => setIsBroken(true)}
      />
    </>
  );
}
