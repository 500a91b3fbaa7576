import { showErrorToast } from "@/components/kit/toasts";
import { Events } from "@/config/constants/Events";
import { navigate } from "@/navigation/ref";
import type { CouponEntry, CouponRecord } from "@/services/coupons/types";
import { setCouponCode } from "@/store/coupons/myCoupons";
import { subscribeCoupon } from "@/store/coupons/myCoupons.thunks";
import type { AppThunk } from "@/store/store";
import { translate } from "@/texts/translate";
import { analyticsEvent } from "@/utils/analytics";
import { sessionNumber } from "@/utils/sessionNumber";

/** The detail must not find the code, or the failure, of the coupon before it. */
export function openCoupon(
  entry: CouponEntry,
  route: "CouponDetail" | "CouponDetailV" = "CouponDetail",
): AppThunk<void> {
  return (dispatch) => {
    dispatch(setCouponCode(null));
    navigate(route, { couponDni: entry });
  };
}

/** Whether the coupon is active now; a failure is told to the user. */
export function activateCoupon(coupon: CouponRecord): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    const session = sessionNumber();
    const isActive = await dispatch(subscribeCoupon(coupon));
    analyticsEvent(Events.COUPON_ACTIVATION);
    if (!isActive && session === sessionNumber()) {
      showErrorToast({ text: translate("myCouponsScreen.errorSubscribe") });
    }
    return isActive;
  };
}

/** The online shop has a tab of the same name. */
export const goToStoreCoupons = () => navigate("Home", { screen: "MyCoupons" });
