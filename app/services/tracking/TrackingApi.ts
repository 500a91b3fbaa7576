import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import { Api } from "@/services/http/Api";
import { bodyOf } from "@/services/http/results";
import { readOverview } from "@/services/tracking/readOverview";

export const GET_TRACKING_OVERVIEW = "v1/order/tracking/orders/overview";

export class TrackingApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  async getTrackingOverview() {
    const result = bodyOf(await this.api.client.get<unknown>(GET_TRACKING_OVERVIEW));
    if (result.kind !== "ok") return result;
    if (!Array.isArray(result.data)) return { kind: "bad-data" } as const;
    return { kind: "ok", data: readOverview(result.data) } as const;
  }
}
