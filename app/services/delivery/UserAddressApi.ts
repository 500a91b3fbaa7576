import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import { readAddressPage } from "@/services/delivery/answers";
import type { AddressType } from "@/services/delivery/types";
import { Api } from "@/services/http/Api";
import { problemOf } from "@/services/http/problems";
import { outcomeOf } from "@/services/http/results";

const USER_ADDRESS = "/v1/customer/addresses";

/** The customer's address book. A delivery set-up adds to it. */
export class UserAddressApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  async getUserAddresses(kind: AddressType, pageNumber?: number, pageSize?: number) {
    const params = { "address-type": kind, "page-number": pageNumber, "page-size": pageSize };
    const response = await this.api.client.get(USER_ADDRESS, { params });
    if (!response.ok) return problemOf(response);
    return { kind: "ok" as const, data: readAddressPage(response.data) };
  }

  async deleteUserAddresses(id: string) {
    return outcomeOf(await this.api.client.delete(USER_ADDRESS, { params: { "address-id": id } }));
  }
}

export const userAddressApi = new UserAddressApi();
