import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import {
  readPickupPointList,
  readPreviousStores,
  readSetupAnswer,
} from "@/services/delivery/answers";
import type { ChosenPickupPoint } from "@/services/delivery/types";
import { Api } from "@/services/http/Api";
import { answerOf } from "@/services/http/results";

const SCHEDULED_PICKUP_POINTS = "/v1/logistics/sales-channel/pickup/scheduled";
const QUICK_PICKUP_POINTS = "/v1/logistics/sales-channel/pickup/quick";
const PREVIOUS_STORES_PICKUP_POINTS = "/v1/logistics/sales-channel/pickup/previous-stores";

/** The stores where an order can be picked up, and the choice of one. */
export class PickUpPointsApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  getScheduledPickUpPoints(longitude: string, latitude: string) {
    return this.search(SCHEDULED_PICKUP_POINTS, longitude, latitude);
  }

  getQuickPickUpPoints(longitude: string, latitude: string) {
    return this.search(QUICK_PICKUP_POINTS, longitude, latitude);
  }

  async getPreviousStoresPickUpPoints() {
    return answerOf(await this.api.client.get(PREVIOUS_STORES_PICKUP_POINTS), readPreviousStores);
  }

  async postScheduledPickUpPoint(point: ChosenPickupPoint) {
    return answerOf(await this.api.client.post(SCHEDULED_PICKUP_POINTS, point), readSetupAnswer);
  }

  async postQuickPickUpPoint(point: ChosenPickupPoint) {
    return answerOf(await this.api.client.post(QUICK_PICKUP_POINTS, point), readSetupAnswer);
  }

  private async search(path: string, longitude: string, latitude: string) {
    const params = { "geo-coordinates": `${longitude};${latitude}` };
    return answerOf(await this.api.client.get(path, { params }), readPickupPointList);
  }
}

export const pickUpPointsApi = new PickUpPointsApi();
