import { View } from "react-native";
import { Coupon } from "@/components/coupons/Coupon";
import { type CouponTutorial, CustomTooltip } from "@/components/coupons/CustomTooltip";
import { activateCoupon, onPressCoupon } from "@/screens/coupons/couponActions";
import { listStyles } from "@/screens/coupons/list/listStyles";
import type { CouponEntry } from "@/services/coupons/types";
import { useAppDispatch } from "@/store/hooks";
import { useSingleRun } from "@/utils/useSingleRun";

/** A card that waits for its own activation, whatever the others do. */
export function StoreCoupon({
  entry,
  tutorial,
}: {
  entry: CouponEntry;
  tutorial?: CouponTutorial;
}) {
  const dispatch = useAppDispatch();
  const { isRunning: isActivating, run } = useSingleRun();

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
          // The second half of a double tap on "Activar" lands on the card.
          onPress={() => isActivating || dispatch(onPressCoupon(entry))}
          onPressActivate={() => run(() => dispatch(activateCoupon(entry.coupon)))}
        />
      </CustomTooltip>
    </View>
  );
}
