import { QRDetail, type QRDetailProps } from "@/screens/coupons/detail/QRDetail";

export function QRDetailScreen(props: QRDetailProps) {
  return <QRDetail {...props} detailRoute="CouponDetail" />;
}
