export const MYCOUPONS = "app/coupons/data";
export const COUPONCODE = "app/coupons/code";
export const HOMECOUPON = "app/coupons/home";
export const SURPRISECOUPON = "app/coupons/surprise";
export const SUBSCRIBE = "app/ncr/subscribe";
export const GET_SAVINGS = "app/savings";
