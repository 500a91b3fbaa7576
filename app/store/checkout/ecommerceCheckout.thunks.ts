import { isPageAddress } from "@/platform/webView/pageAddress";
import type { OrderForm } from "@/services/cart/types";
import { CheckoutApi } from "@/services/checkout/CheckoutApi";
import { placeKey } from "@/services/delivery/placeKey";
import { isRefusal } from "@/services/http/problems";
import { fetchSubCartByGroupId } from "@/store/cart/cart.thunks";
import {
  notePayment,
  resetCheckoutState,
  setCheckoutPaymentLinkData,
  setErrorCheckoutPaymentLink,
  setLoadingCheckoutPaymentLink,
} from "@/store/checkout/ecommerceCheckout";
import { isRunning, type Payment, paymentOf, runningPaymentFor } from "@/store/checkout/payments";
import { newestOnly } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

/**
 * For the open sub-cart. An earlier link is dropped, also when its answer comes late; so is this one
 * when nobody waits for it any more. Tells whether the shop refuses to have the cart paid.
 */
export const getCheckoutPaymentLink = (isWanted = () => true) =>
  newestOnly("paymentLink", async (send, { cart: { selectedSubCart } }) => {
    const cartId = selectedSubCart?.id ?? "";
    const place = selectedSubCart ? placeKey(selectedSubCart) : "";
    send(resetCheckoutState());
    send(setLoadingCheckoutPaymentLink(true));
    send(notePayment({ cartId, place, state: "open" }));
    const answer = await new CheckoutApi().getCheckoutPaymentLinkByToken();
    if (!isWanted()) {
      send(resetCheckoutState());
      return false;
    }
    const link = answer.kind === "ok" ? answer.data : null;
    const isSafe = link && (link.redirectUrl === "" || isPageAddress(link.redirectUrl));
    send(
      isSafe ? setCheckoutPaymentLinkData({ ...link, cartId }) : setErrorCheckoutPaymentLink(true),
    );
    send(setLoadingCheckoutPaymentLink(false));
    return isRefusal(answer);
  });

/** Why the shopper has to see a cart before it is paid, if so. */
type Stop = "empty" | "placeChanged" | "refused" | undefined;

function stopFor(cart: OrderForm, payment: Payment | undefined): Stop {
  if (cart.items.length === 0) return "empty";
  return payment?.place === placeKey(cart) ? undefined : "placeChanged";
}

/**
 * For a payment whose page is gone: opens its own sub-cart first, since the shop charges whichever
 * is open. Gives what stopped it, if it was the cart.
 */
export function payAgain(cartId: string, isWanted = () => true): AppThunk<Promise<Stop>> {
  return (dispatch) =>
    dispatch(
      newestOnly("paymentLink", async (send, { ecommerceCheckout: { payments } }) => {
        send(setLoadingCheckoutPaymentLink(true));
        const opened = await dispatch(fetchSubCartByGroupId(cartId));
        const cart = fetchSubCartByGroupId.fulfilled.match(opened) ? opened.payload : null;
        const stop = cart ? stopFor(cart, runningPaymentFor(payments, cartId)) : undefined;
        if (cart && !stop && isWanted()) {
          return (await dispatch(getCheckoutPaymentLink(isWanted))) ? "refused" : undefined;
        }
        send(setLoadingCheckoutPaymentLink(false));
        return stop;
      }),
    );
}

/** The payment page calls its order placed, as it does at every later visit. Whether that is news. */
export function noteOrderPlaced(cartId: string, orderId: string): AppThunk<boolean> {
  return (dispatch, getState) => {
    const known = paymentOf(getState().ecommerceCheckout.payments, orderId);
    const isNews = !known || isRunning(known);
    dispatch(notePayment({ cartId, orderId, state: isNews ? "checking" : known.state }));
    return isNews;
  };
}
