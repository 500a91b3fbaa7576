import { isPageAddress } from "@/platform/webView/pageAddress";
import { CheckoutApi } from "@/services/checkout/CheckoutApi";
import {
  dropPaymentLink,
  setCheckoutPaymentLinkData,
  setErrorCheckoutPaymentLink,
  setLoadingCheckoutPaymentLink,
  verificationStarted,
} from "@/store/checkout/ecommerceCheckout";
import { orderInDoubt } from "@/store/checkout/paymentInDoubt";
import { newestOnly } from "@/store/lateAnswers";

/** An earlier link is for an earlier cart: it is dropped, also when its answer comes late. */
export const getCheckoutPaymentLink = () =>
  newestOnly("paymentLink", async (send) => {
    send(dropPaymentLink());
    send(setLoadingCheckoutPaymentLink(true));
    const answer = await new CheckoutApi().getCheckoutPaymentLinkByToken();
    const inDoubt = await orderInDoubt();
    if (inDoubt) send(verificationStarted(inDoubt));
    const link = answer.kind === "ok" ? answer.data : null;
    const isSafe = link && (link.redirectUrl === "" || isPageAddress(link.redirectUrl));
    send(isSafe ? setCheckoutPaymentLinkData(link) : setErrorCheckoutPaymentLink(true));
    send(setLoadingCheckoutPaymentLink(false));
  });
