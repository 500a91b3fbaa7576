import { listOf, payloadOf } from "@/services/branches/readAnswers";
import type { Place } from "@/services/branches/types";
import { Api } from "@/services/http/Api";
import { textOf } from "@/services/http/read";
import { isPathSegment, pathSegment } from "@/utils/pathSegment";

const PROVINCE = "app/location/provinces";
const CITY = "app/location/cities";

function placesBy(id: string, name: string) {
  return listOf((place): Place => ({ id: textOf(place[id]), name: textOf(place[name]) }));
}

export class LocationApi {
  private client = new Api().client;

  async getProvinces() {
    const response = await this.client.get(PROVINCE);
    return payloadOf(response, placesBy("id", "name"), (provinces) => ({ provinces }));
  }

  async getCitiesByProvinceId(id: string) {
    if (!isPathSegment(id)) return { kind: "not-found" } as const;
    const response = await this.client.get(`${CITY}/${pathSegment(id)}`);
    return payloadOf(response, placesBy("ct_id", "ct_name"), (cities) => ({ cities }));
  }
}
