import type { FeedbackType, FeedbackValues } from "@/services/account/types";
import { Api } from "@/services/http/Api";
import { outcomeOf } from "@/services/http/results";

const FEEDBACK = "/app/feedback";

export class FeedbackApi {
  private api = new Api();

  async sendFeedback(body: FeedbackValues & { feedbackType: FeedbackType }) {
    return outcomeOf(await this.api.client.post(FEEDBACK, body));
  }
}
