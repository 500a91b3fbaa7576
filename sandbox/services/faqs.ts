import type { FastifyInstance } from "fastify";
import { faqCategories } from "../data/faqs";

export function routes(app: FastifyInstance) {
  app.get("/backend/app/faqs/category/", () => ({ data: faqCategories }));
}
