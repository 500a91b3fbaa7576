import type { AppNavigation } from "@/routes/params";
import { shownCodeOf } from "@/screens/coupons/detail/codes";
import type { CouponEntry } from "@/services/coupons/types";
import { useAppSelector } from "@/store/hooks";

export function useQR(
  entry: CouponEntry | undefined,
  navigation: AppNavigation,
  detailRoute: "CouponDetail" | "CouponDetailV",
) {
  const couponCode = useAppSelector((state) => state.myCoupons.couponCode);
  const errorCode = useAppSelector((state) => state.myCoupons.errorCode);
  return {
    code: entry && !errorCode ? shownCodeOf(entry, couponCode) : "",
    backAction: () =>
      entry ? navigation.popTo(detailRoute, { couponDni: entry }) : navigation.goBack(),
  };
}
