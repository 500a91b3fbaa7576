import type { SurveyResponse } from "@/services/home/types";
import { Api } from "@/services/http/Api";
import { outcomeOf } from "@/services/http/results";

export const RATEAPP = "/app/survey";

export class RateAppApi {
  private client = new Api().client;

  async rateApp(response: SurveyResponse) {
    return outcomeOf(await this.client.post(RATEAPP, response, { asUser: true }));
  }
}
