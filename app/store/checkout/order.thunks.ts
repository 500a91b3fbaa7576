import { type Answer, parseSubCarts } from "@/services/cart/parse";
import { OrderApi } from "@/services/checkout/OrderApi";
import type { PaymentSuccessOrder } from "@/services/checkout/placedOrder";
import {
  clearPaymentSuccessOrder,
  setErrorPaymentSuccessOrder,
  setLoadingPaymentSuccessOrder,
  setPaymentSuccessOrderData,
} from "@/store/checkout/order";
import { untilLogout } from "@/store/lateAnswers";
import { pause } from "@/utils/pause";

const ATTEMPTS = 5;
const PAUSE_MS = 3000;

let latestLoad = 0;

async function withoutSubCarts(orderId: string): Promise<Answer<PaymentSuccessOrder>> {
  const answer = await new OrderApi().getOrderById(orderId);
  if (answer.kind !== "ok") return answer;
  return { kind: "ok", data: { orderDetail: answer.data, subCarts: parseSubCarts({}) } };
}

/** An earlier order never stands in for this one: neither meanwhile nor by a late answer. */
export const getPaymentSuccessOrder = (orderId: string, fromTracking = false) =>
  untilLogout(async (send) => {
    const load = ++latestLoad;
    send(clearPaymentSuccessOrder());
    send(setLoadingPaymentSuccessOrder(true));
    const answer = await (fromTracking
      ? withoutSubCarts(orderId)
      : new OrderApi().getPaymentSuccessOrder(orderId));
    if (load !== latestLoad) return;
    const what = fromTracking ? "order" : "payment success order";
    send(
      answer.kind === "ok"
        ? setPaymentSuccessOrderData(answer.data)
        : setErrorPaymentSuccessOrder(`Error fetching ${what} data`),
    );
    send(setLoadingPaymentSuccessOrder(false));
  });

/** Asks until the shop knows the order, and tells whether the slice holds it now. */
export const verifyPayment = (orderId: string, isWanted: () => boolean) =>
  untilLogout(async (send) => {
    const order = await askForOrder(orderId, isWanted);
    if (!isWanted() || !order?.orderDetail.status || !order.orderDetail.statusDescription) {
      return false;
    }
    latestLoad += 1;
    send(clearPaymentSuccessOrder());
    send(setPaymentSuccessOrderData(order));
    return true;
  });

async function askForOrder(orderId: string, isWanted: () => boolean) {
  const api = new OrderApi();
  for (let attempt = 1; isWanted(); attempt += 1) {
    const answer = await api.getPaymentSuccessOrder(orderId);
    if (answer.kind === "ok") return answer.data;
    if (attempt === ATTEMPTS) break;
    await pause(PAUSE_MS);
  }
  return null;
}
