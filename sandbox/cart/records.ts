import { amountOf, type Bill, netOf } from "./bills";
import { pesosOf, sum } from "./cents";
import type { Discount, Row } from "./rows";
import type { DeliveryWindow } from "./windows";

/**
 * All prices but `totalPrice` are for one unit, or for `unitMultiplier` kilos of goods by weight.
 */
export function itemOf(row: Row, origin: string) {
  const { article, isDeposit, availability } = row;
  const { quantity } = row.line;
  return {
    id: article.sku,
    productId: article.productId,
    name: article.name,
    imageUrl: article.picture && origin + article.picture,
    detailUrl: article.page,
    ean: article.ean,
    quantity: String(quantity),
    price: pesosOf(article.offer?.price ?? article.listPrice),
    listPrice: pesosOf(article.listPrice),
    sellingPrice: pesosOf(Math.round(netOf(row) / quantity)),
    totalPrice: pesosOf(netOf(row)),
    tax: 0,
    availability,
    measurementUnit: article.unit,
    unitMultiplier: article.multiplier,
    seller: article.group.seller.id,
    sellers: [article.group.seller.id],
    productCategories: article.categories,
    badges: article.badges.map((name) => ({ name })),
    minimumAllowedQuantity: isDeposit ? quantity : article.least,
    maximumAllowedQuantity: isDeposit ? quantity : article.most,
  };
}

export function windowOf(window: DeliveryWindow) {
  return { ...window, price: pesosOf(window.price) };
}

function promotionsOf({ promotions, employeeDiscount: amount }: Bill): Discount[] {
  return amount > 0 ? [...promotions, { name: "Descuento de empleado", amount }] : promotions;
}

function joinedByName<T extends Discount>(discounts: T[]): T[] {
  const joined = new Map<string, T>();
  for (const one of discounts) {
    joined.set(one.name, { ...one, amount: one.amount + (joined.get(one.name)?.amount ?? 0) });
  }
  return [...joined.values()];
}

export function amountsOf(bills: Bill[]) {
  const promotions = joinedByName(bills.flatMap(promotionsOf));
  const coupons = joinedByName(bills.flatMap((bill) => bill.coupons));
  return {
    totals: {
      items: pesosOf(sum(bills, ({ gross }) => gross)),
      shipping: pesosOf(sum(bills, ({ shipping }) => shipping)),
      discounts: pesosOf(0 - amountOf([...promotions, ...coupons])),
      total: pesosOf(sum(bills, ({ total }) => total)),
    },
    discountSummary: {
      promotions: promotions.map(({ name, amount }) => ({ name, discount: pesosOf(amount) })),
      coupons: coupons.map(({ name, amount, coupon }) => ({
        name,
        discount: pesosOf(amount),
        couponKey: coupon.code,
        couponType: coupon.type,
      })),
    },
  };
}
