import type { FastifyInstance } from "fastify";
import { skuOf } from "../catalog/catalog";
import { favoritesOf } from "../catalog/favorites";
import { commerce, sessionOf } from "../commerce";
import { exactly, refuse } from "../http";

function skuIn(productId: string, skuId: string) {
  const sku = skuOf(skuId);
  return sku?.product.id === productId ? sku : refuse(404, "No such SKU of this product");
}

function favorites(shop: FastifyInstance) {
  shop.post<{ Body: { productId: string; sku: string } }>(
    "/customer/favorites",
    { schema: { body: exactly({ productId: "string", sku: "string", productTitle: "string" }) } },
    (request, reply) => {
      favoritesOf(sessionOf(request).person).add(skuIn(request.body.productId, request.body.sku));
      return reply.code(201).send();
    },
  );

  shop.delete<{ Querystring: { "product-id": string; sku: string } }>(
    "/customer/favorites",
    { schema: { querystring: exactly({ "product-id": "string", sku: "string" }) } },
    (request, reply) => {
      const held = favoritesOf(sessionOf(request).person);
      const { product } = skuIn(request.query["product-id"], request.query.sku);
      // The heart belongs to the whole product, whichever SKU the customer had chosen.
      for (const sku of product.skus) held.delete(sku);
      return reply.code(204).send();
    },
  );
}

export function routes(app: FastifyInstance) {
  commerce(app, favorites);
}
