import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import type { FavoriteProduct, Recipient } from "@/services/customer/types";
import { Api } from "@/services/http/Api";
import { bodyOf, outcomeOf } from "@/services/http/results";
import type { EcommerceLogin } from "@/services/session/types";

export const GET_CUSTOMER_BY_JWT = "/v1/customer/customers";
export const CUSTOMER_FAVORITES = "/v1/customer/favorites";
export const AUTHORIZED_RECIPIENTS = "/v1/customer/authorized/recipient";

/** What the online shop keeps about the customer of the current session. */
export class CustomerApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  async getCustomerByJWT() {
    return bodyOf(await this.api.client.get<EcommerceLogin>(GET_CUSTOMER_BY_JWT));
  }

  async addFavorite({ productId, sku, productTitle }: FavoriteProduct) {
    const favorite = { productId, sku, productTitle };
    return outcomeOf(await this.api.client.post(CUSTOMER_FAVORITES, favorite));
  }

  async removeFavorite({ productId, sku }: Pick<FavoriteProduct, "productId" | "sku">) {
    const params = { "product-id": productId, sku };
    return outcomeOf(await this.api.client.delete(CUSTOMER_FAVORITES, { params }));
  }

  async getAuthorizedRecipients() {
    type Answer = { recipients?: (Recipient & { id: string })[] };
    return bodyOf(await this.api.client.get<Answer>(AUTHORIZED_RECIPIENTS));
  }

  async createAuthorizedRecipient(recipient: Recipient) {
    type Answer = Recipient & { id: string };
    return bodyOf(await this.api.client.post<Answer>(AUTHORIZED_RECIPIENTS, recipient));
  }
}

export const customerApi = new CustomerApi();
