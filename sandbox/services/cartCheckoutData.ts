import type { FastifyInstance } from "fastify";
import { cartCall } from "../cart/cartCall";
import { type InvoiceAddress, openGroupOf, type Receiver } from "../cart/carts";
import { centsOf } from "../cart/cents";
import { FOOD } from "../cart/groups";
import { placeOf } from "../cart/place";
import { bodies } from "../cart/schemas";
import { type DeliveryWindow, isSameWindow, shippingOf } from "../cart/windows";
import { commerce } from "../commerce";
import { refuse } from "../http";

function checkoutData(shop: FastifyInstance) {
  cartCall<{ replacementPreference: string }>(
    shop,
    "POST /order/carts/replacement/preference",
    bodies.replacement,
    ({ cart, body }) => {
      cart.replacementPreference = body.replacementPreference;
    },
  );

  cartCall<InvoiceAddress>(
    shop,
    "POST /order/carts/invoice-address",
    bodies.invoiceAddress,
    ({ cart, body }) => {
      cart.invoiceAddress = body;
    },
  );

  cartCall<Record<string, unknown>>(
    shop,
    "POST /order/carts/client-profile",
    bodies.profile,
    ({ cart, body }) => {
      cart.profile = body;
    },
  );

  cartCall<Receiver>(shop, "POST /order/carts/authorized/recipient", bodies.receiver, (call) => {
    call.cart.receiver = call.body;
  });

  cartCall<DeliveryWindow>(shop, "POST /order/carts/delivery-slot", bodies.window, (call) => {
    const { session, cart, body } = call;
    const place = placeOf(session.person) ?? refuse(400, "No delivery place is chosen");
    const wanted = { ...body, price: centsOf(body.price) };
    const { windows } = shippingOf(openGroupOf(session) ?? FOOD, place);
    cart.window =
      windows.find((offered) => isSameWindow(offered, wanted)) ??
      refuse(400, "This delivery window is not offered");
  });
}

export function routes(app: FastifyInstance) {
  commerce(app, checkoutData);
}
