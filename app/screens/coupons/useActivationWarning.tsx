import { useActivationRefusal } from "@/components/coupons/useActivationRefusal";
import { setCouponActivationError } from "@/store/coupons/myCoupons";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** Tells of a coupon whose activation was refused. */
export function useActivationWarning(onLeave?: () => void) {
  const dispatch = useAppDispatch();
  const error = useAppSelector((state) => state.myCoupons.couponActivationError);
  const clearErrorActivationError = () => dispatch(setCouponActivationError(null));
  useActivationRefusal(error, clearErrorActivationError, onLeave);
  return { clearErrorActivationError };
}
