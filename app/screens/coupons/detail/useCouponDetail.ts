import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import type { AppNavigation } from "@/navigation/params";
import { activateCoupon } from "@/screens/coupons/couponActions";
import { useCouponCode } from "@/screens/coupons/detail/useCouponCode";
import { useActivationWarning } from "@/screens/coupons/useActivationWarning";
import { hasCodePerUser, isOnline, isSurprise } from "@/services/coupons/couponKinds";
import { type CouponEntry, NO_AVAILABLE_CODES } from "@/services/coupons/types";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** What the detail screens of the two faces differ in. */
export type Face = { codeRoute: "QRDetail" | "QRDetailV"; onBack: () => void };

export function useCouponDetail(entry: CouponEntry, { codeRoute, onBack }: Face) {
  const { coupon } = entry;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const askForCode = useCouponCode();
  const { clearErrorActivationError } = useActivationWarning();
  const [subscribeSuccess, setSubscribeSuccess] = useState(false);
  // An activation may end after this screen was left and opened anew.
  const isListedAsActive = useAppSelector(({ myCoupons }) =>
    myCoupons.myCoupons.some((one) => one.coupon.co_id === coupon.co_id && one.coupon.isActive),
  );
  const isLoading = useAppSelector(({ app, myCoupons }) =>
    isOnline(coupon) ? app.isLoading : myCoupons.couponLoadingIds.includes(coupon.co_id),
  );

  function backAction() {
    clearErrorActivationError();
    onBack();
  }

  /** Shows the code, once it is there. */
  async function onPressCoupon() {
    const answer = hasCodePerUser(coupon) && (await askForCode(coupon.co_id));
    if (answer === NO_AVAILABLE_CODES || !navigation.isFocused()) return;
    navigation.navigate(codeRoute, { couponDNI: entry });
  }

  async function onPressStoreCoupon() {
    setSubscribeSuccess(await dispatch(activateCoupon(coupon)));
  }

  return {
    isActive: subscribeSuccess || isListedAsActive || coupon.isActive || isSurprise(coupon),
    isLoading,
    backAction,
    onPressCoupon,
    onPressStoreCoupon,
  };
}
