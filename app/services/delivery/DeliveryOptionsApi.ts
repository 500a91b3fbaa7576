import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import { readAvailability } from "@/services/delivery/answers";
import { Api } from "@/services/http/Api";
import { problemOf } from "@/services/http/problems";

const DELIVERY_OPTIONS_AVAILABLE = "v1/logistics/sales-channel/available";

/** Which ways of getting an order exist at a place. */
export class DeliveryOptionsApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  async getDeliveryOptionsAvailable(longitude: string, latitude: string) {
    const geoCoordinates = { longitude, latitude };
    const response = await this.api.client.post(DELIVERY_OPTIONS_AVAILABLE, { geoCoordinates });
    if (!response.ok) return problemOf(response);
    return { kind: "ok" as const, data: readAvailability(response.data) };
  }
}

export const deliveryOptionsApi = new DeliveryOptionsApi();
