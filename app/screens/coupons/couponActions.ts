import { hideToast, showErrorToast } from "@/components/kit/toasts";
import { Events } from "@/config/constants/Events";
import { navigate } from "@/routes/ref";
import type { CouponEntry, CouponRecord } from "@/services/coupons/types";
import { forgetCouponCode, subscribeCoupon } from "@/store/coupons/myCoupons.thunks";
import type { AppThunk } from "@/store/store";
import { translate } from "@/texts/translate";
import { analyticsEvent } from "@/utils/analytics";
import { watchSession } from "@/utils/watchSession";

export function onPressCoupon(
  entry: CouponEntry,
  route: "CouponDetail" | "CouponDetailV" = "CouponDetail",
): AppThunk<void> {
  return (dispatch) => {
    dispatch(forgetCouponCode());
    navigate(route, { couponDni: entry });
  };
}

export function activateCoupon(coupon: CouponRecord): AppThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const hasLeft = watchSession();
    // The notice of a failed first try would stay over the success of a second.
    hideToast();
    const isActive = await dispatch(subscribeCoupon(coupon));
    analyticsEvent(Events.COUPON_ACTIVATION);
    // A refusal opens a dialog of its own.
    const isRefused = getState().myCoupons.couponActivationError !== null;
    if (!isActive && !isRefused && !hasLeft()) {
      showErrorToast({ text: translate("myCouponsScreen.errorSubscribe") });
    }
    return isActive;
  };
}

/**
 * "Home" is named because the online shop has a "MyCoupons" too. `merge` keeps the tab's
 * `previousScreen`.
 */
export const goToStoreCoupons = () => navigate("Home", { screen: "MyCoupons", merge: true });
