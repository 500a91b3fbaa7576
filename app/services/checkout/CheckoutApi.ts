import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import { Api } from "@/services/http/Api";
import { textOf } from "@/services/http/read";
import { answerOf } from "@/services/http/results";

const GET_PAYMENT_LINK = "/v1/order/checkout/payment/start";

export type PaymentLink = { redirectUrl: string };

export class CheckoutApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.cart });

  /** The payment page of the session's current cart. */
  async getCheckoutPaymentLinkByToken() {
    const response = await this.api.client.get(GET_PAYMENT_LINK);
    return answerOf(response, (body): PaymentLink => ({ redirectUrl: textOf(body.redirectUrl) }));
  }
}
