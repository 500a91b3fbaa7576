import { useActivationRefusal } from "@/components/coupons/useActivationRefusal";
import { setCouponActivationError } from "@/store/coupons/myCoupons";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useActivationWarning(onLeave?: () => void) {
  const dispatch = useAppDispatch();
  const error = useAppSelector((state) => state.myCoupons.couponActivationError);
  const clearErrorActivationError = () => dispatch(setCouponActivationError(null));
  useActivationRefusal(error, clearErrorActivationError, onLeave);
  return { clearErrorActivationError };
}
