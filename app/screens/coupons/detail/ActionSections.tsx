import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { CouponStatus } from "@/components/coupons/CouponStatus";
import { Spinner } from "@/components/kit/Spinner";
import { NVLButton } from "@/components/nvl/NVLButton";
import type { AppNavigation } from "@/navigation/params";
import { useCouponCode } from "@/screens/coupons/detail/useCouponCode";
import { hasCodePerUser } from "@/services/coupons/couponKinds";
import { type CouponEntry, NO_AVAILABLE_CODES } from "@/services/coupons/types";
import { useAppSelector } from "@/store/hooks";
import type { TextKey } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

export type OnlineProps = { codeRoute: "QRDetail" | "QRDetailV"; secondButton?: ReactNode };

export function EccomerceActionSection(props: OnlineProps & { entry: CouponEntry }) {
  const { entry, codeRoute, secondButton } = props;
  const navigation = useNavigation<AppNavigation>();
  const askForCode = useCouponCode();
  const isLoading = useAppSelector((state) => state.app.isLoading);

  async function showCode() {
    const answer = hasCodePerUser(entry.coupon) && (await askForCode(entry.coupon.co_id));
    if (answer === NO_AVAILABLE_CODES || !navigation.isFocused()) return;
    navigation.navigate(codeRoute, { couponDNI: entry });
  }

  return (
    <View style={styles.section}>
      <Text tx="couponDetailScreen.buttonDescription" size="xs" style={styles.note} />
      <WaitingButton tx="couponDetailScreen.button" isWaiting={isLoading} onPress={showCode} />
      {secondButton}
    </View>
  );
}

type StoreProps = {
  isActive: boolean;
  isUsed: boolean;
  dni?: string | number;
  onPress: () => void;
};

export function PhysicalStoreActionSection({ isActive, isUsed, dni = "", onPress }: StoreProps) {
  const isLoading = useAppSelector((state) => state.myCoupons.isLoadingSubscribe);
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

/** The spinner takes the button's room, so that nothing below it moves. */
function WaitingButton(props: { tx: TextKey; isWaiting: boolean; onPress: () => void }) {
  if (props.isWaiting) return <Spinner inline style={styles.button} />;
  return <NVLButton tx={props.tx} onPress={props.onPress} style={styles.button} />;
}

const styles = StyleSheet.create({
  section: { gap: spacing.small },
  button: { width: "100%", height: spacing.huge },
  note: { textAlign: "center" },
});
