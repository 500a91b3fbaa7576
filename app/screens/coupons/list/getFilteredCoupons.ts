import type { CouponEntry } from "@/services/coupons/types";

export function getFilteredCoupons(entries: CouponEntry[], usage: string, format?: string | null) {
  return entries.filter(
    ({ coupon }) => coupon.co_usage.includes(usage) && coupon.co_store.includes(format ?? ""),
  );
}
