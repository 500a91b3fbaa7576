import type { FastifyInstance, FastifyReply } from "fastify";
import { orderFormOf } from "../cart/orderForm";
import { placeOf, type SalesChannel, setPlace } from "../cart/place";
import { skuOf } from "../catalog/catalog";
import { commerce, sessionOf } from "../commerce";
import { stores } from "../data/stores";
import { refuse } from "../http";
import {
  type Coordinates,
  positionOf,
  type SentAddress,
  saveAddress,
} from "../logistics/addressBook";
import { pickupStoresFor, storeFor, storeOf, takesQuickOrders } from "../logistics/coverage";
import { shippingOptionsOf } from "../logistics/estimates";
import {
  pickUpAt,
  pickupIdOf,
  pickupPointsAround,
  previousPointsOf,
} from "../logistics/pickupPoints";
import { schemas } from "../logistics/schemas";

const BASE = "/logistics/sales-channel";

const OUT_OF_REACH = {
  SCHEDULED: "logistics-service.delivery-service.delivery-not-available",
  IMMEDIATE: "logistics-service.delivery-service.quick-commerce-not-available",
};

function fail(reply: FastifyReply, title: string) {
  const code = "NRV-LOGISTICS-SERVICE-INTERNAL_SERVER_ERROR";
  return reply.code(500).send({ errors: [{ code, title }] });
}

function pickup(shop: FastifyInstance, name: string, salesChannel: SalesChannel) {
  shop.get<{ Querystring: { "geo-coordinates": string } }>(
    `${BASE}/pickup/${name}`,
    { schema: schemas.pickupSearch },
    (request) => {
      sessionOf(request);
      const [longitude = "", latitude = ""] = request.query["geo-coordinates"].split(";");
      const position = positionOf({ latitude, longitude });
      return { pickupPoints: pickupPointsAround(position, salesChannel) };
    },
  );

  shop.post<{ Body: { id: string; receiverName: string } }>(
    `${BASE}/pickup/${name}`,
    { schema: schemas.pickupChoice },
    (request, reply) => {
      const session = sessionOf(request);
      const { id, receiverName } = request.body;
      const store = stores.find((one) => pickupIdOf(one) === id) ?? refuse(404, "No such store");
      if (salesChannel === "IMMEDIATE" && !takesQuickOrders(store)) {
        return fail(reply, OUT_OF_REACH.IMMEDIATE);
      }
      pickUpAt(session.person, store, { salesChannel, receiverName });
      return { cartResponse: orderFormOf(session) };
    },
  );
}

function delivery(shop: FastifyInstance, name: string, salesChannel: SalesChannel) {
  shop.post<{ Body: { shippingAddress: SentAddress } }>(
    `${BASE}/delivery/${name}`,
    { schema: schemas.setUp },
    (request, reply) => {
      const session = sessionOf(request);
      const sent = request.body.shippingAddress;
      const store = storeFor(positionOf(sent.geoCoordinates), salesChannel);
      if (!store) return fail(reply, OUT_OF_REACH[salesChannel]);
      const address = saveAddress(session.person, sent);
      const isSmallStore = !store.isLarge;
      setPlace(session.person, { channel: "delivery", salesChannel, address, isSmallStore });
      return { cartResponse: orderFormOf(session) };
    },
  );
}

function information(shop: FastifyInstance) {
  shop.get(`${BASE}/pickup/previous-stores`, (request) => ({
    pickupPoints: previousPointsOf(sessionOf(request).person),
  }));

  shop.post<{ Body: { geoCoordinates: Coordinates } }>(
    `${BASE}/available`,
    { schema: schemas.availability },
    (request) => {
      sessionOf(request);
      const position = positionOf(request.body.geoCoordinates);
      const near = pickupStoresFor(position, "SCHEDULED");
      const delivery = storeFor(position, "SCHEDULED") !== undefined;
      const quickDelivery = storeFor(position, "IMMEDIATE") !== undefined;
      const FOOD = [{ pickup: near.length > 0, delivery, quickDelivery }];
      const ELECTRO = [{ pickup: near.some((one) => one.isLarge), delivery, quickDelivery: false }];
      return { availableServices: { FOOD, ELECTRO } };
    },
  );

  shop.get(`${BASE}/assigned-stores`, (request, reply) => {
    const place = placeOf(sessionOf(request).person);
    if (!place) return fail(reply, "session-service.refresh-session.geocoordinates.not-found");
    return { numericStoresIdentifiers: [String(storeOf(place).number)] };
  });

  shop.post<{ Body: { postalCode: string; items: { skuId: string }[] } }>(
    "/logistics/product/shipping-estimate",
    { schema: schemas.estimate },
    ({ body: { postalCode, items } }, reply) => {
      if (postalCode.startsWith("0")) return fail(reply, "logistics-service.postal-code.not-found");
      const skus = items.map(({ skuId }) => skuOf(skuId) ?? refuse(404, "No such SKU"));
      const options = skus.map(({ product }) => shippingOptionsOf(product, postalCode));
      return { items: options.map((shippingOptions) => ({ shippingOptions })) };
    },
  );
}

export function routes(app: FastifyInstance) {
  commerce(app, (shop) => {
    pickup(shop, "scheduled", "SCHEDULED");
    pickup(shop, "quick", "IMMEDIATE");
    delivery(shop, "scheduled", "SCHEDULED");
    delivery(shop, "quick", "IMMEDIATE");
    information(shop);
  });
}
