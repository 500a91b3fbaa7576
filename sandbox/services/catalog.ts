import type { FastifyInstance } from "fastify";
import { productById } from "../catalog/catalog";
import { FACET_KEYS } from "../catalog/facets";
import { megaMenu } from "../catalog/menu";
import { productAnswerFor } from "../catalog/productAnswer";
import { ORDERS, type SearchRequest, search } from "../catalog/search";
import { findByText } from "../catalog/textSearch";
import { commerce, sessionOf } from "../commerce";
import { exactly, originOf, refuse, text } from "../http";

const TOP_SEARCHES = ["leche", "yerba", "aceite", "papel higiénico", "cerveza", "galletitas"];
const SUGGESTIONS = 5;

const record = (properties: Record<string, object>) => ({
  type: "object",
  properties,
  required: Object.keys(properties),
  additionalProperties: false,
});

const amount = { type: "number", minimum: 0 };
const facet = record({ key: { enum: FACET_KEYS }, value: text, name: text });

const searchRequest = record({
  categoryPath: { type: "array", items: text, nullable: true },
  fullText: { ...text, nullable: true },
  brands: { type: "array", maxItems: 0 },
  promotions: { type: "null" },
  facets: { type: "array", items: facet, nullable: true },
  priceRange: { ...record({ minPrice: amount, maxPrice: amount }), nullable: true },
  productClusterId: { ...text, nullable: true },
  orderBy: { enum: [...Object.keys(ORDERS), null] },
  pagination: record({
    page: { type: "integer", minimum: 1 },
    size: { type: "integer", minimum: 1, maximum: 50 },
  }),
});

function catalog(shop: FastifyInstance) {
  shop.post<{ Body: SearchRequest }>(
    "/catalog/products/search",
    { schema: { body: searchRequest } },
    (request) => {
      const answerOf = productAnswerFor(request);
      const found = search(request.body);
      return { ...found, products: found.products.map(answerOf) };
    },
  );

  shop.post<{ Body: { text: string } }>(
    "/catalog/products/search/intelligent",
    { schema: { body: exactly({ text: "string" }) } },
    (request) => {
      const answerOf = productAnswerFor(request);
      const found = findByText(request.body.text);
      return { products: found.slice(0, SUGGESTIONS).map(answerOf), totalResults: found.length };
    },
  );

  shop.get("/catalog/products/search/top-searches", (request) => {
    sessionOf(request);
    return { topSearches: TOP_SEARCHES };
  });

  shop.get<{ Params: { id: string } }>("/catalog/products/:id", (request) => {
    const answerOf = productAnswerFor(request, "large");
    return answerOf(productById(request.params.id) ?? refuse(404, "No such product"));
  });

  shop.get("/catalog/megamenu", (request) => {
    sessionOf(request);
    return megaMenu(originOf(request));
  });
}

export function routes(app: FastifyInstance) {
  commerce(app, catalog);
}
