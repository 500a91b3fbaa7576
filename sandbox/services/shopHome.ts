import type { FastifyInstance } from "fastify";
import { bankPromotions } from "../catalog/bankPromotions";
import { homeContent, homeProducts } from "../catalog/home";
import { productAnswerFor } from "../catalog/productAnswer";
import { commerce, sessionOf } from "../commerce";
import { exactly, originOf } from "../http";

const bare = { schema: { querystring: exactly({}) } };

function home(shop: FastifyInstance) {
  shop.addHook("preHandler", async (request) => void sessionOf(request));

  shop.get("/catalog/home", bare, (request) => homeContent(originOf(request)));
  shop.get("/catalog/home/products", bare, (request) =>
    homeProducts(originOf(request), productAnswerFor(request)),
  );
  shop.get("/catalog/home/bank-promotions", bare, (request) => ({
    bankPromotions: bankPromotions(originOf(request)),
  }));
}

export function routes(app: FastifyInstance) {
  commerce(app, home);
}
