import type { FastifyInstance } from "fastify";
import { only } from "../http";

const text = { type: "string", minLength: 1 };

const body = only({
  fullName: text,
  phoneNumber: { ...text, pattern: "^\\d+$" },
  emailFrom: { ...text, pattern: "@" },
  comment: { ...text, maxLength: 400 },
  feedbackType: { enum: ["app", "norvale", "miNorvale"] },
});

export function routes(app: FastifyInstance) {
  app.post("/backend/app/feedback", { schema: { body } }, () => ({ data: "ok" }));
}
