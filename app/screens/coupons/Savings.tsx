import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useModal } from "@/components/kit/useModal";
import { NVLButton } from "@/components/nvl/NVLButton";
import { Events } from "@/config/constants/Events";
import type { AppNavigation } from "@/navigation/params";
import type { CouponsRoutes } from "@/navigation/params/coupons";
import { resetRoot } from "@/navigation/ref";
import { SavingsBanner } from "@/screens/coupons/savings/SavingsBanner";
import { SavingsDataCard } from "@/screens/coupons/savings/SavingsDataCard";
import { SavingsFrame } from "@/screens/coupons/savings/SavingsFrame";
import { SavingsInfo } from "@/screens/coupons/savings/SavingsInfo";
import { savingsStyles } from "@/screens/coupons/savings/savingsStyles";
import { useSavingsTips } from "@/screens/coupons/savings/useSavingsTips";
import { fetchAllSavingsDataSilent } from "@/store/coupons/savings.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { analyticsEvent } from "@/utils/analytics";
import { useRefresh } from "@/utils/useRefresh";

const Caret = () => <Icon icon="caretRight" size={24} color={colors.palette.neutral100} />;

type Props = { navigation: AppNavigation; route: { params?: CouponsRoutes["Savings"] } };

export function Savings({ navigation, route }: Props) {
  const dispatch = useAppDispatch();
  const { showModal, hideModal } = useModal();
  const amounts = useAppSelector((state) => state.savings.savingsAmounts);
  const bannerTips = useSavingsTips(navigation);
  const refresh = useRefresh(() => dispatch(fetchAllSavingsDataSilent()));

  function backAction() {
    // Under this screen lie the coupons, from which the user has just come back.
    if (route.params?.previousScreen === "MyCoupons") resetRoot({ routes: [{ name: "Home" }] });
    else navigation.goBack();
  }

  function onPressSavingDetailsCard() {
    analyticsEvent(Events.SAVINGS_ANALITYCS_BTN);
    navigation.navigate("SavingDetails");
  }

  return (
    <SavingsFrame onBack={backAction} refresh={refresh}>
      <SavingsDataCard
        bought={amounts?.totalAmount ?? 0}
        saved={amounts?.discountAmount ?? 0}
        onPressInfo={() => showModal(<SavingsInfo onClose={hideModal} />)}
      />
      <AnalyzeSavingsCard onPress={onPressSavingDetailsCard} />
      <Text
        accessibilityRole="header"
        tx="savings.savingTipsSectionTitle"
        weight="bold"
        style={[savingsStyles.text, styles.tipsTitle]}
      />
      <SavingsBanner bannerTips={bannerTips} onSwipe={() => analyticsEvent(Events.SAVINGS_TIPS)} />
    </SavingsFrame>
  );
}

function AnalyzeSavingsCard({ onPress }: { onPress: () => void }) {
  return (
    <NVLButton
      tx="savings.detailButton"
      RightAccessory={Caret}
      onPress={onPress}
      style={styles.analyze}
      textStyle={styles.analyzeLabel}
    />
  );
}

const styles = StyleSheet.create({
  analyze: {
    width: "100%",
    justifyContent: "space-between",
    paddingHorizontal: spacing.medium,
    borderRadius: spacing.extraSmall,
  },
  analyzeLabel: { textAlign: "left" },
  tipsTitle: { marginBottom: -spacing.small },
});
