import type { Person } from "../data/people";
import { type Cart, cartOf, isIn } from "./carts";
import { type Cents, percentOf, sum } from "./cents";
import { type Coupon, type Purchase, savingOf } from "./coupons";
import { EMPLOYEE_PERCENT } from "./employee";
import { type Group, reaches } from "./groups";
import { type DeliveryPlace, placeOf } from "./place";
import { type Discount, type Row, rowsOf } from "./rows";
import { type DeliveryWindow, isQuickDeliveryOpen, isSameWindow, shippingOf } from "./windows";

export const QUICK_MAXIMUM = 24;

/** What one sub-cart costs. Unavailable rows are listed in `rows`, but cost nothing. */
export interface Bill {
  group: Group;
  rows: Row[];
  gross: Cents;
  shipping: Cents;
  promotions: Discount[];
  coupons: (Discount & { coupon: Coupon })[];
  employeeDiscount: Cents;
  total: Cents;
  /** The chosen window, if it is still offered. */
  window?: DeliveryWindow;
  canBeDelivered: boolean;
  isOverQuickMaximum: boolean;
}

export const amountOf = (discounts: Discount[]): Cents => sum(discounts, ({ amount }) => amount);

export const netOf = (row: Row): Cents => row.gross - amountOf(row.promotions);

export const isAvailable = (row: Row) => row.availability === "available";

/** Each coupon lowers the amount that earlier coupons left, so no amount falls below zero. */
function redeem(coupons: Coupon[], purchase: Purchase) {
  const left = { ...purchase };
  const savings = coupons.map((coupon) => {
    const amount = savingOf(coupon, left);
    left[coupon.lowers] -= amount;
    return { coupon, name: coupon.name, amount };
  });
  return { coupons: savings.filter(({ amount }) => amount > 0), goodsLeft: left.goods };
}

function delivery(cart: Cart, group: Group, place: DeliveryPlace | undefined, goods: Row[]) {
  if (!place) return { shipping: 0, canBeDelivered: false, isOverQuickMaximum: false };
  const { windows, from } = shippingOf(group, place);
  const window = windows.find((offered) => isSameWindow(offered, cart.window));
  const isQuick = place.salesChannel === "IMMEDIATE";
  const units = sum(goods, ({ article, line }) => (article.unit === "kg" ? 1 : line.quantity));
  return {
    window,
    shipping: goods.length > 0 ? (window?.price ?? from) : 0,
    canBeDelivered: reaches(group, place) && (!isQuick || isQuickDeliveryOpen()),
    isOverQuickMaximum: isQuick && units > QUICK_MAXIMUM,
  };
}

export function reckon(
  cart: Cart,
  group: Group,
  place: DeliveryPlace | undefined,
  balance: Cents,
): Bill {
  const rows = cart.lines.flatMap((line) => (isIn(group, line) ? rowsOf(line, place) : []));
  const counted = rows.filter(isAvailable);
  // Deposits get no discounts.
  const goods = counted.filter(({ isDeposit }) => !isDeposit);
  const trip = delivery(cart, group, place, goods);

  const { coupons, goodsLeft } = redeem(cart.coupons, {
    group,
    place,
    goods: sum(goods, netOf),
    shipping: trip.shipping,
    isFirst: cart.lastPurchase.length === 0,
  });
  const employeeDiscount =
    group.type === "CUSTOM" ? 0 : Math.min(balance, percentOf(goodsLeft, EMPLOYEE_PERCENT));
  return {
    ...trip,
    group,
    rows,
    gross: sum(counted, ({ gross }) => gross),
    promotions: goods.flatMap(({ promotions }) => promotions),
    coupons,
    employeeDiscount,
    total: sum(counted, netOf) + trip.shipping - amountOf(coupons) - employeeDiscount,
  };
}

const ORDER = ["FOOD", "ELECTRO", "CUSTOM"];

/** Groceries come first. The bills share the employee's balance. */
export function billsOf(person: Person): Bill[] {
  const cart = cartOf(person);
  const groups = new Map(cart.lines.map(({ article: { group } }) => [group.id, group]));
  let balance = cart.employeeToken?.account.balance ?? 0;
  return [...groups.values()]
    .sort((one, other) => ORDER.indexOf(one.type) - ORDER.indexOf(other.type))
    .map((group) => {
      const bill = reckon(cart, group, placeOf(person), balance);
      balance -= bill.employeeDiscount;
      return bill;
    });
}
