import { useEffect } from "react";
import { showingToast } from "@/components/kit/toasts";
import { clearSavedCouponToast } from "@/store/coupons/myCoupons";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useSavedCouponToast() {
  const dispatch = useAppDispatch();
  const isSaved = useAppSelector((state) => state.myCoupons.showSavedCouponToast);
  useEffect(() => {
    if (!isSaved) return;
    showingToast("success", "surpriseCoupon.saveCouponToast");
    dispatch(clearSavedCouponToast());
  }, [dispatch, isSaved]);
}
