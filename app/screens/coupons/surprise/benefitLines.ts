import type { CouponRecord } from "@/services/coupons/types";
import { translate } from "@/texts/translate";

export function benefitLines({
  co_benefit: benefit,
  co_title: title,
}: Pick<CouponRecord, "co_benefit" | "co_title">) {
  const isPercent = benefit.includes("%");
  const sentence = isPercent
    ? translate("surpriseCoupon.percentOff", { benefit, title })
    : translate("surpriseCoupon.amountOff", { benefit: benefit.replace(/^\$?/, "$$"), title });
  return {
    headline: isPercent ? translate("qrDetailScreen.discount", { discount: benefit }) : benefit,
    sentence: benefit && title && sentence,
  };
}
