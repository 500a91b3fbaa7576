import { isPageAddress } from "@/platform/webView/pageAddress";
import { CheckoutApi } from "@/services/checkout/CheckoutApi";
import {
  dropPaymentLink,
  setCheckoutPaymentLinkData,
  setErrorCheckoutPaymentLink,
  setLoadingCheckoutPaymentLink,
} from "@/store/checkout/ecommerceCheckout";
import { untilLogout } from "@/store/delivery/untilLogout";

let latestCall = 0;

/** An earlier link is for an earlier cart: it is dropped, also when its answer comes late. */
export const getCheckoutPaymentLink = () =>
  untilLogout(async (send) => {
    const call = ++latestCall;
    send(dropPaymentLink());
    send(setLoadingCheckoutPaymentLink(true));
    const answer = await new CheckoutApi().getCheckoutPaymentLinkByToken();
    if (call !== latestCall) return;
    const link = answer.kind === "ok" ? answer.data : null;
    const isSafe = link && (link.redirectUrl === "" || isPageAddress(link.redirectUrl));
    send(isSafe ? setCheckoutPaymentLinkData(link) : setErrorCheckoutPaymentLink(true));
    send(setLoadingCheckoutPaymentLink(false));
  });
