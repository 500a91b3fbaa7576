import { StyleSheet, View } from "react-native";
import { FavoriteFeature } from "@/components/benefits/FavoriteFeature";
import { Constants } from "@/config/constants/Constants";
import { BannersFeature } from "@/screens/home/sections/BannersFeature";
import { CouponsFeature } from "@/screens/home/sections/CouponsFeature";
import { EmployeeDiscountFeature } from "@/screens/home/sections/EmployeeDiscountFeature";
import { SavingsCard } from "@/screens/home/sections/SavingsCard";
import { Shortcuts } from "@/screens/home/sections/Shortcuts";
import { useHome } from "@/screens/home/useHome";
import { employeeDiscountSucursalesSelector } from "@/store/benefits/employeeDiscountSucursales";
import { useHomeFeatures } from "@/store/core/useHomeFeatures";
import { useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";
import { useIsDrawn } from "@/utils/useIsDrawn";

const { BANNERS_FF, CALCULATOR_FF, COUPONS_FF, EMPLOYEE_NVL_DISCOUNT_FF, FAVORITE_FF, SAVINGS_FF } =
  Constants.FEATURE_FLAGS;

/** Each section reads its own data, so that an answer redraws only that section. */
export function BranchHome() {
  // The coupons are far down on the home, so the first frame leaves them out.
  const isDrawn = useIsDrawn();
  const isOn = useHomeFeatures();
  const { onPressSavingsCard, onPressMyEmployeeDiscount } = useHome();
  const isEmployee = useAppSelector(
    (state) => state.auth.isAuth && employeeDiscountSucursalesSelector(state).isEmployee,
  );
  return (
    <View style={[styles.sections, !isOn(CALCULATOR_FF) && styles.underHeader]}>
      {isOn(BANNERS_FF) && <BannersFeature />}
      <Shortcuts />
      {isOn(FAVORITE_FF) && (
        <View style={styles.inset}>
          <FavoriteFeature />
        </View>
      )}
      {isOn(SAVINGS_FF) && <SavingsCard onPress={onPressSavingsCard} />}
      {isDrawn && isOn(COUPONS_FF) && <CouponsFeature />}
      {isEmployee && isOn(EMPLOYEE_NVL_DISCOUNT_FF) && (
        <EmployeeDiscountFeature onPress={onPressMyEmployeeDiscount} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: spacing.large, paddingTop: spacing.medium, paddingBottom: spacing.extraLarge },
  inset: { marginHorizontal: spacing.medium },
  /**
   * Without the calculator's strip, the header's rounded edge lies over the top of the sections.
   */
  underHeader: { paddingTop: spacing.semiHuge },
});
