import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { EmployeeDiscountButton } from "@/components/checkout/EmployeeDiscountButton";
import { MinimumPurchaseProgressBar } from "@/components/checkout/MinimumPurchaseProgressBar";
import { NVLButton } from "@/components/nvl/NVLButton";
import { Skeleton } from "@/components/nvl/Skeleton";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatCurrency } from "@/utils/money";

const { palette } = colors;

const SHADOW = [colors.transparent, palette.neutral900] as const;

export type CheckoutFooterProps = {
  showFooter?: boolean;
  currentTotal?: number;
  /** 0, or negative when the customer saves something. */
  totalDiscount?: number;
  isLoadingTotal?: boolean;
  minimumOrderValue?: number;
  isCartEmpty?: boolean;
  onContinue?: () => void;
  continueDisabled?: boolean;
  onEmployeeDiscountPress?: () => void;
  employeeDiscountDisabled?: boolean;
  employeeDiscountTooltipText?: string;
};

export function CheckoutFooter({
  showFooter = true,
  currentTotal = 0,
  totalDiscount = 0,
  isLoadingTotal = false,
  minimumOrderValue,
  isCartEmpty = false,
  onContinue,
  continueDisabled = false,
  ...employee
}: CheckoutFooterProps) {
  const hasBar = minimumOrderValue !== undefined && !isCartEmpty;
  if (!showFooter && !hasBar) return null;
  return (
    <View style={styles.footer}>
      <LinearGradient colors={SHADOW} style={styles.shadow} />
      {hasBar && (
        <MinimumPurchaseProgressBar
          currentTotal={currentTotal}
          minimumAmount={minimumOrderValue}
          centerText
        />
      )}
      {showFooter && (
        <>
          <Total amount={currentTotal} isLoading={isLoadingTotal} />
          {totalDiscount < 0 && <Saving amount={-totalDiscount} isLoading={isLoadingTotal} />}
          {employee.onEmployeeDiscountPress && (
            <EmployeeDiscountButton
              onPress={employee.onEmployeeDiscountPress}
              disabled={employee.employeeDiscountDisabled}
              tooltip={employee.employeeDiscountTooltipText}
            />
          )}
          <NVLButton
            tx="checkout.continue"
            disabled={continueDisabled}
            onPress={onContinue}
            style={styles.button}
          />
        </>
      )}
    </View>
  );
}

type Amount = { amount: number; isLoading: boolean };

function Total({ amount, isLoading }: Amount) {
  return (
    <View accessible style={styles.total} testID="checkout-total">
      <Text tx="checkout.total" style={styles.totalText} />
      {isLoading ? (
        <View aria-label={translate("checkout.totalLoading")} role="progressbar">
          <Skeleton width={80} height={20} borderRadius={4} />
        </View>
      ) : (
        <Text text={formatCurrency(amount)} style={styles.totalText} />
      )}
    </View>
  );
}

function Saving({ amount, isLoading }: Amount) {
  return (
    <Text style={styles.saving}>
      {translate("checkout.save")}{" "}
      <Text text={isLoading ? "…" : formatCurrency(amount)} style={styles.savingAmount} />
    </Text>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: spacing.tiny,
    paddingHorizontal: spacing.medium,
    paddingTop: spacing.extraSmall,
    paddingBottom: spacing.medium,
    backgroundColor: palette.neutral100,
  },
  shadow: {
    position: "absolute",
    top: -spacing.tiny,
    left: 0,
    right: 0,
    height: spacing.tiny,
    opacity: 0.2,
    pointerEvents: "none",
  },
  total: {
    minHeight: spacing.extraLarge,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  totalText: typography.styles.h4("", palette.darkGrey200),
  saving: {
    ...typography.styles.bodyS("", palette.red100),
    paddingVertical: spacing.micro,
    borderRadius: spacing.tiny,
    textAlign: "center",
    backgroundColor: palette.lightRed100,
  },
  savingAmount: typography.styles.bodySBold("", palette.red100),
  button: { width: "100%", marginTop: spacing.tiny },
});
