import { QRDetail, type QRDetailProps } from "@/screens/coupons/detail/QRDetail";

/** The online shop's code screen. */
export function QRDetailScreenV(props: QRDetailProps) {
  return <QRDetail {...props} detailRoute="CouponDetailV" />;
}
