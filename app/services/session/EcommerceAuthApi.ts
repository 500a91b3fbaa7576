import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import { Api } from "@/services/http/Api";
import { pathSegment } from "@/services/http/pathSegment";
import { type BadData, type GeneralApiProblem, problemOf } from "@/services/http/problems";
import { ECOMMERCE_CUSTOMER_LOGIN, ECOMMERCE_LOGIN } from "@/services/session/endpoints";
import type { EcommerceLogin, LoginProfile } from "@/services/session/types";

type Result<Data> = { kind: "ok"; data: Data } | GeneralApiProblem | BadData;

/** Opens a customer's session in the online shop. */
export class EcommerceAuthApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  async getCustomerLogin(
    email: string,
    profile: LoginProfile = {},
  ): Promise<Result<EcommerceLogin>> {
    const segment = pathSegment(email);
    if (!segment) return { kind: "bad-data" };
    const params = Object.fromEntries(Object.entries(profile).filter(([, value]) => value));
    const path = `${ECOMMERCE_CUSTOMER_LOGIN}/${segment}`;
    const response = await this.api.client.get<EcommerceLogin>(path, { params });
    if (!response.ok) return problemOf(response);
    return response.data?.sessionToken ? { kind: "ok", data: response.data } : { kind: "bad-data" };
  }

  async ecommerceLogin(): Promise<Result<unknown>> {
    const response = await this.api.client.get(ECOMMERCE_LOGIN);
    if (!response.ok) return problemOf(response);
    return response.data ? { kind: "ok", data: response.data } : { kind: "bad-data" };
  }
}

export const ecommerceAuthApi = new EcommerceAuthApi();
