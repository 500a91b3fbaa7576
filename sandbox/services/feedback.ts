import type { FastifyInstance } from "fastify";
import { filled, only } from "../http";

const body = only({
  fullName: filled,
  phoneNumber: { ...filled, pattern: "^\\d+$" },
  emailFrom: { ...filled, pattern: "@" },
  comment: { ...filled, maxLength: 400 },
  feedbackType: { enum: ["app", "norvale", "miNorvale"] },
});

export function routes(app: FastifyInstance) {
  app.post("/backend/app/feedback", { schema: { body } }, () => ({ data: "ok" }));
}
