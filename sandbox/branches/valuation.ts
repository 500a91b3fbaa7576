import { percentOf, pesosOf, sum } from "../cart/cents";
import type { Person } from "../data/people";
import type { Store } from "../data/stores";
import { refuse } from "../http";
import { keptFor } from "../state";
import { savingOn, shelfPrice, skuIn } from "./prices";

export interface Line {
  barcode: string;
  quantity: number;
}

/** The codes that "Calculadora de compras" accepts. */
const COUPONS = [
  { code: "AHORRO10", description: "10% de ahorro en tu compra", percent: 10 },
  { code: "CHANGUITO5", description: "5% en todo tu changuito", percent: 5 },
];

/** The list of "Calculadora de compras". */
export const trolleyOf = keptFor<Person, { lines: Line[] }>(() => ({ lines: [] }));

export function valuationOf(store: Store, lines: Line[], codes: string[] = []) {
  const rows = lines.map(({ barcode, quantity }) => {
    const sku = skuIn(store, barcode) ?? refuse(404, "Producto no encontrado");
    const gross = shelfPrice(store, sku) * quantity;
    return { barcode, quantity, sku, gross, net: gross - savingOn(store, sku, quantity) };
  });
  const coupons = codes.map((couponId) => {
    const coupon = COUPONS.find(({ code }) => code === couponId.toUpperCase());
    return { couponId, coupon: coupon ?? refuse(502, "Cupón no encontrado") };
  });
  const percent = sum([...new Set(coupons.map(({ coupon }) => coupon))], (one) => one.percent);
  const goods = sum(rows, ({ net }) => net);
  return {
    items: rows.map(({ barcode, quantity, sku, gross, net }) => ({
      barcode,
      quantity,
      description: sku.name,
      amount: pesosOf(net),
      extendedAmount: pesosOf(gross),
      promotions: net < gross ? [{ description: sku.product.promotion?.name }] : [],
    })),
    coupons: coupons.map(({ couponId, coupon }) => ({ couponId, description: coupon.description })),
    totalAmount: pesosOf(goods - percentOf(goods, percent)),
    totalExtendedAmount: pesosOf(sum(rows, ({ gross }) => gross)),
  };
}
