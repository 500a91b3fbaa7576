import { QRDetail, type QRDetailProps } from "@/screens/coupons/detail/QRDetail";

export function QRDetailScreenV(props: QRDetailProps) {
  return <QRDetail {...props} detailRoute="CouponDetailV" />;
}
