import { type Cents, centsOf, percentOf } from "./cents";
import type { Group } from "./groups";
import type { DeliveryPlace } from "./place";

/** `goods` and `shipping` are the amounts that earlier discounts have left. */
export interface Purchase {
  group: Group;
  place?: DeliveryPlace;
  goods: Cents;
  shipping: Cents;
  isFirst: boolean;
}

export interface Coupon {
  code: string;
  name: string;
  type:
    | "FREE_SHIPPING"
    | "FREE_SHIPPING_INMEDIATE"
    | "FIRST_PURCHASE"
    | "BANK_AMEX"
    | "BANK_VISA"
    | "UNKNOWN";
  lowers: "goods" | "shipping";
  percent: number;
  mostPesos?: number;
  fits(purchase: Purchase): boolean;
}

export const MOST_COUPONS = 5;

/** These codes are given out, one to each customer, until none is left. */
export const PERSONAL_CODES = ["VOS7K2M9", "VOS3XQ84", "VOS9TB51"];

const personalCoupon = (code: string): Coupon => ({
  code,
  name: "Cupón 15% para vos",
  type: "UNKNOWN",
  lowers: "goods",
  percent: 15,
  mostPesos: 8000,
  fits: ({ group }) => group.type === "FOOD",
});

const COUPONS: Coupon[] = [
  ...PERSONAL_CODES.map(personalCoupon),
  {
    code: "AHORRO10",
    name: "Cupón 10% de ahorro",
    type: "UNKNOWN",
    lowers: "goods",
    percent: 10,
    fits: ({ group }) => group.type !== "CUSTOM",
  },
  {
    code: "ENVIOGRATIS",
    name: "Cupón envío gratis",
    type: "FREE_SHIPPING",
    lowers: "shipping",
    percent: 100,
    fits: ({ group, place }) => group.type === "FOOD" && place?.salesChannel === "SCHEDULED",
  },
  {
    code: "YAGRATIS",
    name: "Cupón Envío Inmediato gratis",
    type: "FREE_SHIPPING_INMEDIATE",
    lowers: "shipping",
    percent: 100,
    fits: ({ place }) => place?.salesChannel === "IMMEDIATE",
  },
  {
    code: "BIENVENIDA",
    name: "Cupón 20% en tu primera compra",
    type: "FIRST_PURCHASE",
    lowers: "goods",
    percent: 20,
    mostPesos: 12_000,
    fits: ({ group, isFirst }) => group.type === "FOOD" && isFirst,
  },
  {
    code: "VISA15",
    name: "Cupón 15% con Visa en Hogar y Electro",
    type: "BANK_VISA",
    lowers: "goods",
    percent: 15,
    mostPesos: 40_000,
    fits: ({ group }) => group.type === "ELECTRO",
  },
  {
    code: "AMEX5",
    name: "Cupón 5% con Amex",
    type: "BANK_AMEX",
    lowers: "goods",
    percent: 5,
    mostPesos: 6000,
    fits: ({ group }) => group.type === "FOOD",
  },
  {
    code: "SINEFECTO",
    name: "Cupón de temporada",
    type: "UNKNOWN",
    lowers: "goods",
    percent: 25,
    fits: () => false,
  },
];

export function couponWith(code: string): Coupon | undefined {
  return COUPONS.find((coupon) => coupon.code === code.toUpperCase());
}

export function savingOf(coupon: Coupon, purchase: Purchase): Cents {
  if (!coupon.fits(purchase)) return 0;
  const saving = percentOf(purchase[coupon.lowers], coupon.percent);
  return coupon.mostPesos ? Math.min(saving, centsOf(coupon.mostPesos)) : saving;
}
