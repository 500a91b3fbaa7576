export function UsedCouponImageOverlay() {
  return null;
}
