import type { CouponEntry } from "@/services/coupons/types";

/** The coupons of one usage, and of one store format if one is given. */
export function getFilteredCoupons(entries: CouponEntry[], usage: string, format?: string | null) {
  return entries.filter(
    ({ coupon }) => coupon.co_usage.includes(usage) && coupon.co_store.includes(format ?? ""),
  );
}
