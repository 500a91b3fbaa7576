import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { CouponStatus } from "@/components/coupons/CouponStatus";
import { Spinner } from "@/components/kit/Spinner";
import { NVLButton } from "@/components/nvl/NVLButton";
import type { TextKey } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

type OnlineProps = { isLoading: boolean; onPress: () => void; secondButton?: ReactNode };

export function EccomerceActionSection({ isLoading, onPress, secondButton }: OnlineProps) {
  return (
    <View style={styles.section}>
      <Text tx="couponDetailScreen.buttonDescription" size="xs" style={styles.note} />
      <WaitingButton tx="couponDetailScreen.button" isWaiting={isLoading} onPress={onPress} />
      {secondButton}
    </View>
  );
}

type StoreProps = {
  isActive: boolean;
  isUsed: boolean;
  isLoading: boolean;
  dni?: string | number;
  onPress: () => void;
};

export function PhysicalStoreActionSection(props: StoreProps) {
  const { isActive, isUsed, isLoading, dni = "", onPress } = props;
  if (!isActive && !isUsed) {
    return (
      <View style={styles.section}>
        <WaitingButton tx="coupon.activateCoupon" isWaiting={isLoading} onPress={onPress} />
        <Text tx="couponDetailScreen.noActiveDetail" size="xs" style={styles.note} />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      {isActive && (
        <>
          <CouponStatus status="active" size="md" />
          <SpokenText
            tx="couponDetailScreen.activeDetail"
            txOptions={{ couponDNI: dni }}
            size="xs"
            style={styles.note}
          />
        </>
      )}
      {isUsed && <CouponStatus status="used" size="md" />}
    </View>
  );
}

/** The spinner has the button's size, so that nothing below moves. */
function WaitingButton(props: { tx: TextKey; isWaiting: boolean; onPress: () => void }) {
  if (props.isWaiting) return <Spinner inline style={styles.button} />;
  return <NVLButton tx={props.tx} onPress={props.onPress} style={styles.button} />;
}

const styles = StyleSheet.create({
  section: { gap: spacing.small },
  button: { width: "100%", height: spacing.huge },
  note: { textAlign: "center" },
});
