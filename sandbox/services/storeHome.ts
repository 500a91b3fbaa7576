import type { FastifyInstance } from "fastify";
import { scenario } from "../control";
import { banners, notifications, popUp, survey } from "../data/storeHome";
import { bearerOf, only, originOf } from "../http";
import { signedIn } from "../people";
import { artUrl } from "../pictures/addresses";
import { kept } from "../state";

const hasSurvey = scenario("survey");
const hasPopUp = scenario("pop-up");

const HOUR = 60 * 60 * 1000;

/** The dates follow the machine's clock, not the shop's, because `readNotification` does too. */
const sent = kept(() =>
  notifications.map(({ hoursAgo, ...notification }, at) => ({
    ...notification,
    id: 900 - at,
    date: new Date(Date.now() - hoursAgo * HOUR).toISOString(),
  })),
);

const siteUrl = (origin: string, page?: string) => (page ? `${origin}/web/norvale/${page}` : "");

const [question] = survey.questions;

const surveyResponse = only(
  {
    answer: { enum: question?.answers.map(({ answer }) => answer) },
    questionId: { const: question?.id },
    surveyId: { const: survey.id },
  },
  { comment: { type: "string", minLength: 1, maxLength: 250 } },
);

export function routes(app: FastifyInstance) {
  const active = { schema: { querystring: only({ active: { const: "true" } }) } };
  app.get("/backend/app/banners", active, (request) => ({
    data: banners.map(({ id, fileName, picture, path, page }) => ({
      id,
      fileName,
      urlImage: artUrl(originOf(request), `${picture}-ancho`),
      url: siteUrl(originOf(request), page) || null,
      section: path ? { path } : null,
    })),
  }));

  app.get("/backend/app/notifications", (request) => {
    signedIn(request);
    const data = sent().map(({ id, title, body, date, path, page }) => ({
      ntf_id: id,
      ntf_title: title,
      ntf_body: body,
      ntf_date: date,
      ntf_url: siteUrl(originOf(request), page),
      ntf_section: path ? id : null,
      se_path: path ?? null,
    }));
    return { data };
  });

  app.get("/backend/app/notifications/count_unread", (request) => {
    const { readNotification } = signedIn(request).user;
    const unread = sent().filter(({ date }) => date >= readNotification);
    return { data: [{ amount: String(unread.length) }] };
  });

  app.patch("/backend/app/notifications", (request) => {
    const { user } = signedIn(request);
    user.readNotification = new Date().toISOString();
    return { data: user };
  });

  app.get("/backend/app/survey", (request) => {
    signedIn(request);
    return { data: hasSurvey() ? survey : null };
  });

  app.post("/backend/app/survey", { schema: { body: surveyResponse } }, (request) => {
    signedIn(request);
    return { data: "ok" };
  });

  app.get("/backend/app/pop-up", (request) => {
    if (bearerOf(request)) signedIn(request);
    const icon = { url: artUrl(originOf(request), "retiro") };
    return { data: hasPopUp() ? [{ ...popUp, icon }] : [] };
  });
}
