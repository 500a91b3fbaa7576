import { height, horizontalScale, verticalScale } from "@/theme/scale";

/** Of a small coupon card in a slider. On a short phone it grows to hold its picture and texts. */
export function couponCardSize() {
  if (height < 600) return { width: horizontalScale(220), minHeight: verticalScale(80) };
  return { width: horizontalScale(250), minHeight: verticalScale(height < 800 ? 110 : 100) };
}
