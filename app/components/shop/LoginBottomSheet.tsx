import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { TitleText } from "@/components/delivery/TitleText";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { navigate } from "@/routes/ref";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { setBtnSelectionSwitch } from "@/store/session/ecommerce";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { timing } from "@/theme/timing";
import { typography } from "@/theme/typography";

const { darkGrey200, grey800 } = colors.palette;

/** The features' icons. These names are also part of the keys of their texts. */
const FEATURES = ["basketCheckout", "couponCheckout", "trackingDeliveryCheckout"] as const;

/** Says that the online shop is ready. */
export function LoginBottomSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const hasPlace = useAppSelector(({ geolocation }) => Boolean(geolocation.branchSelected));
  const title = translate("checkoutOnboardingModal.successFragment.title");

  function goOn() {
    if (hasPlace) dispatch(setBtnSelectionSwitch("ecommerce"));
    else setTimeout(() => navigate("Delivery"), timing.quick);
    onClose();
  }

  return (
    <BottomSheetModal
      visible={visible}
      onClose={onClose}
      dismissible={false}
      accessibilityLabel={title}
      buttons={[
        { title: translate("checkoutOnboardingModal.successFragment.continue"), onPress: goOn },
      ]}
    >
      <View style={styles.content}>
        <Icon icon="readyToBuy" />
        <TitleText>{title}</TitleText>
        <InfoText>{translate("checkoutOnboardingModal.successFragment.subTitle")}</InfoText>
        {FEATURES.map((feature) => (
          <CheckoutOnboardingItem key={feature} feature={feature} />
        ))}
      </View>
    </BottomSheetModal>
  );
}

function InfoText({ children, color = grey800 }: { children: string; color?: string }) {
  return <Text text={children} style={[styles.info, { color }]} />;
}

function CheckoutOnboardingItem({ feature }: { feature: (typeof FEATURES)[number] }) {
  return (
    <View style={styles.feature}>
      <Icon icon={feature} size={spacing.semiHuge} />
      <View style={styles.words}>
        <Text tx={`checkoutOnboardingModal.${feature}.title`} style={styles.name} />
        <Text tx={`checkoutOnboardingModal.${feature}.description`} style={styles.detail} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: spacing.medium },
  info: { ...typography.styles.bodyM("", grey800), textAlign: "center" },
  feature: { width: "90%", flexDirection: "row", alignItems: "center", gap: spacing.medium },
  words: { flex: 1 },
  name: typography.styles.bodyM("", darkGrey200),
  detail: typography.styles.bodyS("", grey800),
});
