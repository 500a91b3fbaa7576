import type { SurveyResponse } from "@/services/home/types";
import { Api } from "@/services/http/Api";
import { bodyOf } from "@/services/http/results";

export const RATEAPP = "/app/survey";

export class RateAppApi {
  private api = new Api();

  async rateApp(response: SurveyResponse) {
    return bodyOf(await this.api.client.post(RATEAPP, response, { asUser: true }));
  }
}
