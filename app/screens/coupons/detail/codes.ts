import { hasCodePerUser } from "@/services/coupons/couponKinds";
import type { CouponCodeAnswer, CouponEntry } from "@/services/coupons/types";

/** In place of a code the service may answer a text that says why there is none. */
export function codeIn(answer: CouponCodeAnswer | null): string {
  return answer && typeof answer === "object" ? answer.cc_coupon_code : "";
}

/** The code that came with the list; empty when none did. */
export function listedCodeOf({ coupon, coupon_code = "" }: CouponEntry): string {
  return coupon.co_coupon_code || coupon_code;
}

/** The code to hand to the user; empty when there is none. */
export function shownCodeOf(entry: CouponEntry, answer: CouponCodeAnswer | null): string {
  return hasCodePerUser(entry.coupon) && answer !== null ? codeIn(answer) : listedCodeOf(entry);
}
