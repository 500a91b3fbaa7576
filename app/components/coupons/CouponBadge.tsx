export function CouponBadge() {
  return null;
}
