import type { FastifyInstance } from "fastify";
import { cartCall } from "../cart/cartCall";
import { pesosOf } from "../cart/cents";
import { couponWith, MOST_COUPONS } from "../cart/coupons";
import { employeeTokenWith } from "../cart/employee";
import { bodies } from "../cart/schemas";
import { commerce, sessionOf } from "../commerce";
import { refuse } from "../http";

function coupons(shop: FastifyInstance) {
  cartCall<{ coupons: string }>(shop, "POST /order/carts/coupons", bodies.newCoupon, (call) => {
    const { coupons: held } = call.cart;
    const coupon = couponWith(call.body.coupons) ?? refuse(400, "There is no such coupon");
    if (held.includes(coupon)) return;
    if (held.length >= MOST_COUPONS) refuse(400, `A cart takes ${MOST_COUPONS} coupons`);
    held.push(coupon);
  });

  cartCall<{ coupon: string }>(shop, "DELETE /order/carts/coupons", bodies.oldCoupon, (call) => {
    call.cart.coupons = call.cart.coupons.filter((held) => held !== couponWith(call.body.coupon));
  });
}

function employeeDiscount(shop: FastifyInstance) {
  shop.get<{ Params: { token: string } }>(
    "/promotion/employee/discount/remaining/:token",
    (request) => {
      sessionOf(request);
      const token = employeeTokenWith(request.params.token);
      if (!token) return { errors: [{ code: "NRV-PROMOTION-SERVICE-TOKEN_NOT_FOUND" }] };
      return { remainingEmployeeDiscount: pesosOf(token.account.balance) };
    },
  );

  cartCall(shop, "POST /promotion/employee/discount/:token", bodies.empty, ({ cart, params }) => {
    cart.employeeToken = employeeTokenWith(params.token) ?? refuse(400, "There is no such token");
  });
}

export function routes(app: FastifyInstance) {
  commerce(app, coupons);
  commerce(app, employeeDiscount);
}
