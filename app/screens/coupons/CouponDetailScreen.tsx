import type { CouponParams } from "@/routes/params/coupons";
import { goToStoreCoupons } from "@/screens/coupons/couponActions";
import { CouponDetail } from "@/screens/coupons/detail/CouponDetail";
import { useAppSelector } from "@/store/hooks";

export function CouponDetailScreen({ route }: { route: { params?: CouponParams } }) {
  const dni = useAppSelector((state) => state.user.user?.claveDoc);
  return (
    <CouponDetail
      entry={route.params?.couponDni}
      dni={dni}
      codeRoute="QRDetail"
      onBack={goToStoreCoupons}
    />
  );
}
