import type { FastifyInstance } from "fastify";
import { isAvailable } from "../cart/bills";
import { cartCall, currentCart } from "../cart/cartCall";
import { cartOf } from "../cart/carts";
import {
  addItems,
  type ContainerDecision,
  changeItems,
  decideContainers,
  type ItemChange,
  type NewItem,
  removeItems,
  reorder,
  returnableRows,
} from "../cart/edits";
import { groupWith } from "../cart/groups";
import { hasOtherHabits } from "../cart/habits";
import { placeOf } from "../cart/place";
import { itemOf } from "../cart/records";
import { bodies } from "../cart/schemas";
import { cartSyncSocket } from "../cart/socket";
import { subCartsOf } from "../cart/subCarts";
import { skuByEan } from "../catalog/catalog";
import { commerce, sessionOf } from "../commerce";
import { refuse } from "../http";

const NO_REGION = {
  code: "NRV-ORDER-SERVICE-BAD_REQUEST",
  alternative_code: "cart-clone-service.clone-region-data.error",
};

function items(shop: FastifyInstance) {
  shop.get("/order/carts/user-id", (request) => currentCart(sessionOf(request)));
  cartCall<{ items: NewItem[] }>(shop, "POST /order/carts/items", bodies.newItems, (call) =>
    addItems(call.session, call.body.items),
  );
  cartCall<{ items: ItemChange[] }>(shop, "PUT /order/carts/items", bodies.itemChanges, (call) =>
    changeItems(call.session, call.body.items),
  );
  cartCall(shop, "DELETE /order/carts/items", undefined, ({ session }) =>
    removeItems(session, () => true),
  );
  cartCall(shop, "DELETE /order/carts/items/unavailable", undefined, ({ session }) =>
    removeItems(session, (row) => !isAvailable(row)),
  );

  // Preferences are stored by bar code, so they may arrive before their product is in the cart.
  cartCall<{ ean: string; preferences: string }>(
    shop,
    "POST /order/carts/items/preferences",
    bodies.itemPreference,
    ({ cart, body }) => {
      if (!skuByEan(body.ean)) refuse(404, `No product has the bar code ${body.ean}`);
      cart.preferences.set(body.ean, body.preferences);
    },
  );
}

function subCarts(shop: FastifyInstance) {
  shop.get("/order/carts/sub-carts", (request) => subCartsOf(sessionOf(request)));
  shop.get("/order/carts/sub-carts/fast", (request) => subCartsOf(sessionOf(request)));
  shop.get<{ Params: { id: string } }>("/order/carts/sub-carts/:id", (request, reply) => {
    const session = sessionOf(request);
    const group = groupWith(request.params.id) ?? refuse(404, "There is no such sub-cart");
    if (!placeOf(session.person)) return reply.code(400).send({ errors: [NO_REGION] });
    const cart = cartOf(session.person);
    cart.opened.set(session, group);
    if (hasOtherHabits()) Object.assign(cart, { receiver: undefined, window: undefined });
    return currentCart(session);
  });
  cartCall(shop, "POST /order/carts/sub-carts/reorder/last", bodies.reorder, ({ session }) =>
    reorder(session),
  );
  cartCall(shop, "GET /order/carts/parent", undefined, ({ session, cart }) =>
    cart.opened.delete(session),
  );
}

function returnables(shop: FastifyInstance) {
  shop.get("/order/returnables/products", (request) => {
    const session = sessionOf(request);
    const products = returnableRows(session).map((row) => {
      const { id, name, imageUrl } = itemOf(row, session.origin);
      return { id, name, imageUrl, quantity: row.line.quantity };
    });
    return { products };
  });
  cartCall<{ containers: ContainerDecision[] }>(
    shop,
    "POST /order/returnables/containers",
    bodies.containers,
    ({ session, body }) => decideContainers(session, body.containers),
  );
}

export function routes(app: FastifyInstance) {
  commerce(app, items);
  commerce(app, subCarts);
  commerce(app, returnables);
  cartSyncSocket(app);
}
