import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { Events } from "@/config/constants/Events";
import type { AppNavigation } from "@/routes/params";
import type { CouponsRoutes } from "@/routes/params/coupons";
import { SavingsBanner } from "@/screens/coupons/savings/SavingsBanner";
import { SavingsDataCard } from "@/screens/coupons/savings/SavingsDataCard";
import { SavingsFrame } from "@/screens/coupons/savings/SavingsFrame";
import { savingsStyles } from "@/screens/coupons/savings/savingsStyles";
import { useSavings } from "@/screens/coupons/savings/useSavings";
import { fetchAllSavingsDataSilent } from "@/store/coupons/savings.thunks";
import { useAppDispatch } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { analyticsEvent } from "@/utils/analytics";
import { useRefresh } from "@/utils/useRefresh";

const Caret = () => <Icon icon="caretRight" size={24} color={colors.palette.neutral100} />;

type Props = { navigation: AppNavigation; route: { params?: CouponsRoutes["Savings"] } };

export function Savings({ navigation, route }: Props) {
  const dispatch = useAppDispatch();
  const savings = useSavings(navigation, route.params?.previousScreen);
  const refresh = useRefresh(() => dispatch(fetchAllSavingsDataSilent()));

  return (
    <SavingsFrame
      isScreenLoading={savings.isScreenLoading}
      errorSavings={savings.errorSavings}
      onBack={savings.backAction}
      refresh={refresh}
    >
      <SavingsDataCard
        savingsData={{
          totalAmount: savings.totalAmountFormatted,
          discountAmount: savings.discountAmountFormatted,
          totalWithDiscountAmount: savings.totalWithDiscountFormatted,
        }}
        onPressInfo={savings.onPressInfo}
      />
      <AnalyzeSavingsCard onPress={savings.onPressSavingDetailsCard} />
      <Text
        accessibilityRole="header"
        tx="savings.savingTipsSectionTitle"
        weight="bold"
        style={[savingsStyles.text, styles.tipsTitle]}
      />
      <SavingsBanner
        bannerTips={savings.bannerTips}
        onSwipe={() => analyticsEvent(Events.SAVINGS_TIPS)}
      />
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
