import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import type { Answer } from "@/services/cart/parse";
import { mockPaymentSuccessOrderResponse } from "@/services/checkout/mockPaymentSuccessOrderResponse";
import {
  type PaymentSuccessOrder,
  type PlacedOrder,
  readPaymentSuccessOrder,
  readPlacedOrder,
} from "@/services/checkout/placedOrder";
import { Api } from "@/services/http/Api";
import { NOT_SENT } from "@/services/http/problems";
import { answerOf, outcomeOf } from "@/services/http/results";
import { isPathSegment, pathSegment } from "@/utils/pathSegment";

const GET_PAYMENT_SUCCESS_ORDER = "/v1/order/checkout/payment/success";
const GET_ORDER_BY_ID = "/v1/order/orders";
const CANCEL_ORDER_BY_ID = (segment: string) => `${GET_ORDER_BY_ID}/${segment}/cancel`;

/** Order ids come out of links, as those write them. Nothing for one that would leave its path. */
export function orderSegment(orderId: string | undefined): string | undefined {
  const id = decodedOnce(orderId ?? "");
  return isPathSegment(id) ? pathSegment(id) : undefined;
}

function decodedOnce(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export class OrderApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.cart });

  /** "not-found" until the shop has made an order of the payment. */
  async getPaymentSuccessOrder(
    orderId: string,
    useSample = false,
  ): Promise<Answer<PaymentSuccessOrder>> {
    if (useSample) return { kind: "ok", data: mockPaymentSuccessOrderResponse };
    const id = orderSegment(orderId);
    if (!id) return NOT_SENT;
    const response = await this.api.client.get(`${GET_PAYMENT_SUCCESS_ORDER}/${id}`);
    return answerOf(response, readPaymentSuccessOrder);
  }

  async getOrderById(orderId: string): Promise<Answer<PlacedOrder>> {
    const id = orderSegment(orderId);
    if (!id) return NOT_SENT;
    return answerOf(await this.api.client.get(`${GET_ORDER_BY_ID}/${id}`), readPlacedOrder);
  }

  async cancelOrderById(orderId: string, reason?: string) {
    const id = orderSegment(orderId);
    if (!id) return NOT_SENT;
    return outcomeOf(await this.api.client.post(CANCEL_ORDER_BY_ID(id), { reason }));
  }
}
