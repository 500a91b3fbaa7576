import type { IconName } from "@/components/base/Icon";
import type { OrderForm } from "@/services/cart/types";
import { translate } from "@/texts/translate";

export type CouponRow = { code: string; description: string; icon: IconName };

const COUPONS: [type: string, icon: IconName][] = [
  ["FREE_SHIPPING", "couponsFreeDelivery"],
  ["FREE_SHIPPING_INMEDIATE", "couponsQuickDelivery"],
  ["FIRST_PURCHASE", "couponsCandle"],
  ["BANK_AMEX", "couponsAmex"],
  ["BANK_VISA", "couponsVisa"],
];

export const isSameCode = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The codes that a cart holds, and whether each gives a discount. */
export function couponRowsOf(cart: OrderForm | null): CouponRow[] {
  const codes = (cart?.marketingData?.coupon ?? "").split(",").map((code) => code.trim());
  return codes.filter(Boolean).map((code) => {
    const match = cart?.discountSummary.coupons.find((each) => isSameCode(each.couponKey, code));
    return {
      code,
      description: translate(`checkout.cart.coupons.${match ? "applied" : "notApplicable"}`),
      icon: COUPONS.find(([type]) => type === match?.couponType)?.[1] ?? "couponCheckout",
    };
  });
}
