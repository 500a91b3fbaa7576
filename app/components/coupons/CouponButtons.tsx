import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { CouponStatus } from "@/components/coupons/CouponStatus";
import { type CouponTutorial, CustomTooltip } from "@/components/coupons/CustomTooltip";
import { Spinner } from "@/components/kit/Spinner";
import { NVLButton, type NVLButtonProps } from "@/components/nvl/NVLButton";
import { isForStores } from "@/services/coupons/couponKinds";
import type { CouponRecord } from "@/services/coupons/types";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export type CouponButtonsProps = {
  coupon: CouponRecord;
  onPress: () => void;
  onPressActivate?: () => void;
  isLoadingSubscribe?: boolean;
  tutorial?: CouponTutorial;
};

const Caret = () => <Icon icon="caretRight" size={16} color={colors.palette.blue100} />;

export function CouponButtons(props: CouponButtonsProps) {
  const Buttons = isForStores(props.coupon) ? PhysicalStoreButtons : EcommerceButtons;
  return (
    <View style={styles.row}>
      <Buttons {...props} />
    </View>
  );
}

function PhysicalStoreButtons(props: CouponButtonsProps) {
  return (
    <>
      <DetailsBtn {...props} />
      <Activation {...props} />
    </>
  );
}

function EcommerceButtons(props: CouponButtonsProps) {
  return (
    <>
      <DetailsBtn {...props} />
      <CardButton tx="coupon.button" coupon={props.coupon} onPress={props.onPress} />
    </>
  );
}

function DetailsBtn({ coupon, onPress, tutorial }: CouponButtonsProps) {
  return (
    <CustomTooltip
      tutorialProps={tutorial}
      currentStep={2}
      txContent="couponTutorial.thirdStep"
      // The next step explains "Activar". Without that button, the walkthrough ends here.
      isActive={coupon.isActive || coupon.isUsed}
    >
      <CardButton
        preset="ghost"
        tx="coupon.seeDetails"
        coupon={coupon}
        RightAccessory={Caret}
        onPress={onPress}
        style={styles.details}
      />
    </CustomTooltip>
  );
}

function Activation({ coupon, onPressActivate, isLoadingSubscribe, tutorial }: CouponButtonsProps) {
  if (coupon.isUsed) return <CouponStatus status="used" size="xs" />;
  if (coupon.isActive) return <CouponStatus status="active" size="xs" />;
  if (isLoadingSubscribe) {
    return (
      <Spinner inline size="small" label={translate("coupon.activating")} style={styles.button} />
    );
  }
  return (
    <CustomTooltip tutorialProps={tutorial} currentStep={3} txContent="couponTutorial.fourthStep">
      <CardButton tx="coupon.activate" coupon={coupon} onPress={onPressActivate} />
    </CustomTooltip>
  );
}

/** The label names the coupon, because each card of the list has the same buttons. */
function CardButton({
  coupon,
  style,
  ...button
}: NVLButtonProps & { coupon: CouponRecord; tx: TextKey }) {
  return (
    <NVLButton
      {...button}
      accessibilityLabel={`${translate(button.tx)} ${coupon.co_title}`}
      hitSlop={spacing.tiny}
      style={[styles.button, style]}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: spacing.extraSmall,
    borderTopWidth: 1,
    borderColor: colors.palette.grey150,
  },
  button: { width: 104, height: 36 },
  details: { width: "auto", gap: spacing.tiny },
  label: { fontSize: 14 },
});
