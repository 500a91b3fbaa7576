import { AccessibilityInfo, View } from "react-native";
import { Coupon } from "@/components/coupons/Coupon";
import { type CouponTutorial, CustomTooltip } from "@/components/coupons/CustomTooltip";
import { activateCoupon, onPressCoupon } from "@/screens/coupons/couponActions";
import { listStyles } from "@/screens/coupons/list/listStyles";
import type { CouponEntry } from "@/services/coupons/types";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

export function StoreCoupon({
  entry,
  tutorial,
}: {
  entry: CouponEntry;
  tutorial?: CouponTutorial;
}) {
  const dispatch = useAppDispatch();
  const isActivating = useAppSelector((state) =>
    state.myCoupons.couponLoadingIds.includes(entry.coupon.co_id),
  );

  async function activate() {
    const isActive = await dispatch(activateCoupon(entry.coupon));
    if (isActive) AccessibilityInfo.announceForAccessibility(translate("coupon.isActive"));
  }

  return (
    <View style={listStyles.item}>
      <CustomTooltip
        tutorialProps={tutorial}
        currentStep={0}
        placement="bottom"
        txContent="couponTutorial.firstStep"
      >
        <Coupon
          coupon={entry.coupon}
          tutorial={tutorial}
          isLoadingSubscribe={isActivating}
          onPress={() => dispatch(onPressCoupon(entry))}
          onPressActivate={activate}
        />
      </CustomTooltip>
    </View>
  );
}
