import { View } from "react-native";
import { Coupon } from "@/components/coupons/Coupon";
import { type CouponTutorial, CustomTooltip } from "@/components/coupons/CustomTooltip";
import { activateCoupon, onPressCoupon } from "@/screens/coupons/couponActions";
import { listStyles } from "@/screens/coupons/list/listStyles";
import type { CouponEntry } from "@/services/coupons/types";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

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
          onPressActivate={() => dispatch(activateCoupon(entry.coupon))}
        />
      </CustomTooltip>
    </View>
  );
}
